/*
 * Shows a gig under its day, in one of two layouts. A gig that is neither next nor clocked in gets
 * a plain card, while the others get a dark bar on top and a frame around the same MyGigCell.
 * Whether a gig is next depends on the whole upcoming list and on the time, so the layout can
 * change while the gig itself stays the same.
 */
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { isNextGig } from "#/domain/shifts/lists";
import { useWorkerState } from "#/state/hooks";
import { upcomingGigs } from "#/state/worker/gigs/ownGigs";
import { strings } from "#/strings/tableA";
import { useByClock } from "#/ui/hooks/useNow";
import { Tag } from "#/ui/lists/Tag";
import { GigDay } from "../GigDay";
import { MyGigCell } from "./MyGigCell";

/** The day and the card of a gig. The current and the next one stand out. */
export const UpcomingGig = memo(function UpcomingGig({ gig }: { gig: Shift }) {
  const upcoming = useWorkerState(upcomingGigs);
  const isNext = useByClock((now) => isNextGig(gig, upcoming, now));
  // Both hooks stand above this branch because they must run in either layout.
  if (!isNext && !gig.clockedInAt) {
    return (
      <View>
        <GigDay gig={gig} />
        <View style={styles.card}>
          <MyGigCell gig={gig} />
        </View>
      </View>
    );
  }
  // In the bar clockedInAt is asked first, so a gig that is clocked in and also counts as next is
  // marked as the current one, not as up next.
  return (
    <View style={styles.card}>
      <View style={styles.bar}>
        {gig.clockedInAt ? (
          <Tag basil copy={strings.current_gig} />
        ) : (
          <Text style={styles.state}>{strings.up_next}</Text>
        )}
        <GigDay gig={gig} style={styles.day} />
      </View>
      <View style={styles.frame}>
        <MyGigCell gig={gig} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { marginHorizontal: 10 },
  bar: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    padding: 12,
    backgroundColor: colors.chalkboard,
  },
  state: {
    fontFamily: "ProximaNova-Semibold",
    fontSize: 14,
    color: "rgba(255, 255, 255, 0.75)",
  },
  day: {
    marginBottom: 0,
    marginHorizontal: 0,
    fontSize: 14,
    color: "rgba(255, 255, 255, 0.75)",
    opacity: 1,
  },
  frame: { borderWidth: 3, borderTopWidth: 0, borderColor: colors.chalkboard },
});
