/*
 * Lists the days of a multiday shift by their start, one row for each, with an optional header,
 * footer and separators. The main component filters and sorts the set, then hands each row the
 * gig's zone together with the row options it doesn't read itself. A row formats its own date and
 * times and puts the wage, the hours or nothing on its right.
 */
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { MultidaySetEntry, Shift } from "#/domain/records/shift";
import { formatDate, formatTime } from "#/domain/time/format";
import { at, HOUR } from "#/domain/time/instant";
import { strings } from "#/strings/tableB";
import { MoneyLabel } from "#/ui/display/MoneyLabel";
import { MultidayGigIcon } from "#/ui/icons/status";
import { BodyText2, Caption } from "#/ui/typography/Typography";

/**
 * MultidayShiftSchedule collects these with a rest pattern and spreads them on each Day, so an
 * option added here reaches the rows without a change in between.
 */
type RowProps = {
  leftBarsColor?: string;
  /** What stands on the right of each day. */
  rightValue?: "wage" | "hours";
  /** Makes the days pressable. */
  onPress?: (day: MultidaySetEntry) => void;
};

type Props = RowProps & {
  gig: Pick<Shift, "multidaySet" | "locationTimezone">;
  /** Only these shifts of the set. */
  only?: readonly Pick<Shift, "id">[];
  showHeader?: boolean;
  showFooter?: boolean;
  showSeparators?: boolean;
  /** The business reads another header. */
  isBook?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The days of a shift that lasts for several, on the clock of its location. */
export function MultidayShiftSchedule({
  gig,
  only,
  showHeader = false,
  showFooter = false,
  showSeparators = false,
  isBook = false,
  style,
  ...row
}: Props) {
  // A null set counts as empty. Leaving out `only` keeps all days, but an empty `only` keeps none,
  // since no id can match. The filter returns a new array, so sorting in place doesn't reorder the
  // gig's own set.
  const days = (gig.multidaySet ?? [])
    .filter(({ shiftId }) => !only || only.some(({ id }) => id === shiftId))
    // The servers may leave one that was moved in its old place.
    .sort((one, other) => at(one.startsAt) - at(other.startsAt));
  // Separators stand between rows: of 3 days, those at index 0 and 1 get one and the last doesn't.
  // The shiftId is the key, so it has to be unique within the set.
  return (
    <View style={style}>
      {showHeader ? (
        <View style={styles.header}>
          <MultidayGigIcon />
          <Caption style={{ flex: 1 }}>
            {isBook
              ? strings.this_is_part_of_a_multiday_shift
              : strings.this_shift_lasts_for_multiple_days}
          </Caption>
        </View>
      ) : null}
      <View style={[showHeader && { marginTop: 10 }, showFooter && { marginBottom: 15 }]}>
        {days.map((day, index) => (
          <View key={day.shiftId}>
            <Day day={day} zone={gig.locationTimezone} {...row} />
            {showSeparators && index < days.length - 1 ? <View style={styles.separator} /> : null}
          </View>
        ))}
      </View>
      {showFooter ? <BodyText2>{strings.shift_availability_warning}</BodyText2> : null}
    </View>
  );
}

/**
 * Without onPress the row is disabled and has no button role, so a screen reader doesn't announce
 * it as something to press.
 */
function Day({
  day,
  leftBarsColor = colors.basil,
  rightValue,
  zone,
  onPress,
}: RowProps & { day: MultidaySetEntry; zone?: string | null }) {
  const clock = (time: string) => formatTime(time, zone, { format: "h:mma" });
  // The hours are the plain difference between the two instants, so neither the zone nor a shift
  // past midnight matters, and no break is taken off.
  return (
    <Pressable
      accessibilityRole={onPress && "button"}
      disabled={!onPress}
      onPress={() => onPress?.(day)}
      style={[styles.day, { borderLeftColor: leftBarsColor }]}
    >
      <View style={{ flex: 1 }}>
        <BodyText2 dark>{formatDate(day.startsAt, zone, { format: "dddd, MMMM D" })}</BodyText2>
        <BodyText2>{`${clock(day.startsAt)} - ${clock(day.endsAt)}`}</BodyText2>
      </View>
      {rightValue === "wage" ? <MoneyLabel isSmall isGrey rate={day.rate} unit="/HR" /> : null}
      {rightValue === "hours" ? (
        <HourLabel value={(at(day.endsAt) - at(day.startsAt)) / HOUR} />
      ) : null}
    </Pressable>
  );
}

/**
 * Number drops the zeros that toFixed leaves: 9:00am to 5:20pm is 8.3333 and shows as 8.33, while
 * 8.50 becomes 8.5 and 8.00 becomes 8.
 */
const HourLabel = ({ value }: { value: number }) => (
  <Text style={styles.hours}>
    {Number(value.toFixed(2))}
    <Text style={styles.unit}>{` ${strings.hours_short}`}</Text>
  </Text>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: 10,
    backgroundColor: colors.mint,
  },
  day: {
    flexDirection: "row",
    alignItems: "center",
    marginTop: 15,
    paddingLeft: 12,
    borderLeftWidth: 3,
  },
  separator: { height: 0.75, marginTop: 15, backgroundColor: colors.smoke },
  hours: { fontFamily: "ProximaNova-Semibold", fontSize: 18, color: colors.steel },
  unit: { fontSize: 10 },
});
