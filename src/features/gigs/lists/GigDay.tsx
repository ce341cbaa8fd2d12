/*
 * Shows the day on which a gig starts as a heading, reckoned in the time zone of its location and
 * not in that of the phone.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { formatDay, timezoneName } from "#/domain/time/format";
import { useByClock } from "#/ui/hooks/useNow";

type Props = { gig: Shift; style?: StyleProp<TextStyle> };

/** "Monday, March 4 (EST)", above the card of a gig. */
export function GigDay({ gig: { startsAt, locationTimezone }, style }: Props) {
  // The start goes along with the zone because the name can depend on the date: New York is on EST
  // on March 4, 2024 and on EDT a week later.
  const zone = useByClock(() => timezoneName(locationTimezone, startsAt));
  return (
    <Text role="heading" style={[styles.day, style]}>
      {`${formatDay(startsAt, locationTimezone)} ${zone}`.trim()}
    </Text>
  );
}

const styles = StyleSheet.create({
  day: {
    marginBottom: 10,
    marginHorizontal: 20,
    fontFamily: "ProximaNova-Regular",
    fontSize: 18,
    color: colors.blackTitle,
    opacity: 0.6,
  },
});
