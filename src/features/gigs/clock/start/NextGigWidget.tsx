/*
 * Shows role, place and countdown of a gig above the button that starts it. The parent passes
 * `isLate`, which switches the colours and the wording; it is not worked out from the clock here.
 * The clock is read in a component of its own, so its updates redraw the countdown and not the
 * whole bar.
 */
import { StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { Shadow } from "#/domain/constants/sizes";
import type { Shift } from "#/domain/records/shift";
import { getRoleName } from "#/domain/roles/getRoleName";
import { formatMinutes } from "#/domain/shifts/duration";
import { at } from "#/domain/time/instant";
import { accentBar } from "#/shared/shifts/accent";
import { strings } from "#/strings/tableA";
import { useNow } from "#/ui/hooks/useNow";
import { BodyText2, Header2 } from "#/ui/typography/Typography";
import { StartGigButton } from "./StartGigButton";

type Props = { gig: Shift; isLate: boolean };

/** The gig that can be started now, with the way to start it. */
export const NextGigWidget = ({ gig, isLate }: Props) => (
  <View style={styles.bar}>
    <View style={accentBar(isLate ? "tertiary" : "secondary")}>
      <Header2>{getRoleName(gig)}</Header2>
      <BodyText2>{gig.locationName}</BodyText2>
      <BodyText2>
        {`${isLate ? strings.late_by : strings.starting_in} `}
        <Countdown gig={gig} isLate={isLate} />
      </BodyText2>
    </View>
    <StartGigButton gig={gig} type={isLate ? "tertiary" : "secondary"} style={styles.button} />
  </View>
);

/**
 * Start minus now, so the difference turns negative after the start: for 9:00 it stands for minus
 * five minutes at 9:05. `formatMinutes` gets that sign, as `isLate` changes only words and colour.
 */
const Countdown = ({ gig, isLate }: Props) => (
  <Text style={[styles.countdown, { color: isLate ? colors.pomodoro : colors.mango }]}>
    {`${formatMinutes(at(gig.startsAt) - at(useNow("second")))} ${strings.mins}`}
  </Text>
);

const styles = StyleSheet.create({
  bar: { gap: 15, padding: 15, backgroundColor: colors.white, ...Shadow(7.5, -4), elevation: 8 },
  countdown: { fontFamily: "ProximaNova-Bold" },
  button: { borderRadius: 3 },
});
