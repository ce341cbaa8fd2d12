/*
 * Writes the start and end of a gig on one line, in the time zone of its location, with either the
 * planned or the confirmed times.
 */
import { StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { formatTime } from "#/domain/time/format";

type Props = {
  gig: Shift;
  /** Shows the times that the business has confirmed. */
  isCompleted?: boolean;
  color?: string;
  fontSize: number;
};

/** "9:00 AM - 5:30 PM" in large figures, as the clock shows where the gig takes place. */
export function GigScheduleView({
  gig,
  isCompleted = false,
  color = colors.basil,
  fontSize,
}: Props) {
  // Either time may be missing. Without a start the line begins with N/A, and without an end the
  // dash goes too, so a lone start reads "9:00 AM".
  const [start, end] = isCompleted
    ? [gig.adjustedStartTime, gig.adjustedEndTime]
    : [gig.startsAt, gig.endsAt];
  const zone = gig.locationTimezone;
  return (
    <View style={styles.row}>
      <Text style={[styles.figure, { fontSize, color }]}>
        {start ? <Time time={start} zone={zone} /> : "N/A"}
        {end ? " - " : null}
        {end ? <Time time={end} zone={zone} /> : null}
      </Text>
    </View>
  );
}

/**
 * Formats the time twice so that the half of the day can be smaller: nine o'clock gives "9:00" in
 * the large size and " AM" at 14.
 */
const Time = ({ time, zone }: { time: string; zone: string }) => (
  <>
    {formatTime(time, zone, { format: "h:mm" })}
    <Text style={styles.unit}>{formatTime(time, zone, { format: " A" })}</Text>
  </>
);

const styles = StyleSheet.create({
  row: { flexShrink: 1 },
  figure: { fontFamily: "BebasNeueRegular" },
  unit: { fontSize: 14 },
});
