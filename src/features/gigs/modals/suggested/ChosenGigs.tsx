/*
 * Lists gigs one below the other, each with its schedule and rate in the given accent. Both result
 * modals use it, so it says nothing about whether the gigs were won or lost.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Accent } from "#/shared/shifts/accent";
import { GigScheduleAndRateView } from "#/shared/shifts/GigScheduleAndRateView";
import type { SuggestedGig } from "./useMoreGigs";

/** What became of the chosen gigs. */
export const ChosenGigs = ({ gigs, accent }: { gigs: SuggestedGig[]; accent: Accent }) => (
  <View>
    {gigs.map((gig, index) => (
      <View key={gig.id} style={[styles.row, index > 0 && styles.line]}>
        <GigScheduleAndRateView {...gig} timezone={gig.locationTimezone} accent={accent} />
      </View>
    ))}
  </View>
);

/**
 * The line belongs to the top of a row and is left off the first, so three gigs get two lines.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: 14 },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.smoke },
});
