/*
 * Shows the start time zone, a status text, the schedule and the time left for a gig. Each value
 * is derived from the gig through useByClock, so the texts and the color follow the time. The
 * countdown sits in a small component with its own clock hook, which lets it render again without
 * the rest.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { isDelay } from "#/domain/shifts/actions";
import { colorsFor, getDaysOrHours, getInfo } from "#/domain/shifts/status";
import { timezoneName } from "#/domain/time/format";
import { Countdown } from "#/shared/shifts/Countdown";
import { strings } from "#/strings/tableA";
import { useByClock } from "#/ui/hooks/useNow";
import { BodyText2 } from "#/ui/typography/Typography";
import { GigScheduleView } from "../GigScheduleView";

/** When a gig takes place, and how long it is until then. */
export function GigTimes({ gig }: { gig: Shift }) {
  const color = useByClock((now) => colorsFor(gig, now));
  // Lateness spreads the status color to the info text and the schedule. Otherwise these keep
  // their normal colors, and only the countdown wears it.
  const isLate = useByClock((now) => isDelay(gig, now));
  const info = useByClock((now) => getInfo(gig, now));
  // The name is asked for the moment the gig starts, not for now, because a zone's name can differ
  // between summer and winter time.
  const zone = useByClock(() => timezoneName(gig.locationTimezone, gig.startsAt));
  return (
    <View style={styles.times}>
      <View style={styles.row}>
        <BodyText2>{`${strings.shift_time} ${zone}`.trim()}</BodyText2>
        <BodyText2 style={[styles.info, isLate && { color }]}>{info}</BodyText2>
      </View>
      <View style={styles.row}>
        <GigScheduleView gig={gig} fontSize={30} color={isLate ? color : colors.blackTitle} />
        <TimeLeft gig={gig} color={color} />
      </View>
    </View>
  );
}

/** The only text here that changes each minute. */
const TimeLeft = ({ gig, color }: { gig: Shift; color: string }) => (
  <Countdown text={useByClock((now) => getDaysOrHours(gig, now))} color={color} />
);

const styles = StyleSheet.create({
  times: { gap: 4, paddingTop: 16, paddingBottom: 10, paddingHorizontal: 20 },
  info: { flexShrink: 1, textAlign: "right" },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 10 },
});
