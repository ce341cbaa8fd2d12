/*
 * Lists the days of a gig, each as a row with its date, its hours and, if asked for, the wage or
 * the length at the right. `Day` draws the left side, `MoneyLabel` or `HourLabel` the other. A
 * header and a footer can stand around the list, and the header's words depend on which app is
 * running.
 */
import { Fragment } from "react";
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { MultidaySetEntry, Shift } from "#/domain/records/shift";
import { getScheduledHours } from "#/domain/shifts/duration";
import { formatTime } from "#/domain/time/format";
import { isProApp } from "#/platform/client";
import { strings } from "#/strings/tableB";
import { MoneyLabel } from "../display/MoneyLabel";
import { MultidayGigIcon } from "../icons/status";
import { BodyText1, BodyText2 } from "../typography/Typography";
import { type Accent, accentBar } from "./accent";

type Props = {
  /**
   * Without a `multidaySet` the list is empty, but a header or footer that was asked for still
   * shows.
   */
  gig: Pick<Shift, "multidaySet">;
  accent?: Accent;
  /** What stands at the right of each day. */
  rightValue?: "wage" | "hours";
  showHeader?: boolean;
  /** Reminds the Pro to keep all the days free. */
  showFooter?: boolean;
  /**
   * They stand between the days only: three days get two lines, a single day none.
   */
  showSeparators?: boolean;
  /** Makes the days buttons. */
  onPressDay?: (day: MultidaySetEntry) => void;
  /**
   * For the outermost view, around the header and the footer as well.
   */
  style?: StyleProp<ViewStyle>;
};

/** The days of a gig that lasts for several, in the phone's own zone. */
export function MultidayShiftSchedule({
  gig: { multidaySet = [] },
  accent,
  rightValue,
  showHeader = false,
  showFooter = false,
  showSeparators = false,
  onPressDay,
  style,
}: Props) {
  // Each row is a `Pressable` in both cases. Without `onPressDay` it is disabled and has no button
  // role, so a screen reader does not announce something to press. The `shiftId` is the key of a
  // row and must differ between the days.
  return (
    <View style={style}>
      {showHeader ? (
        <View style={styles.header}>
          <MultidayGigIcon />
          <BodyText2 dark style={{ flex: 1 }}>
            {isProApp
              ? strings.this_shift_lasts_for_multiple_days
              : strings.this_is_part_of_a_multiday_shift}
          </BodyText2>
        </View>
      ) : null}
      <View style={[showHeader && { marginTop: 10 }, showFooter && { marginBottom: 15 }]}>
        {multidaySet.map((day, index) => (
          <Fragment key={day.shiftId}>
            {showSeparators && index > 0 ? <View style={styles.separator} /> : null}
            <Pressable
              accessibilityRole={onPressDay && "button"}
              disabled={!onPressDay}
              onPress={() => onPressDay?.(day)}
              style={[styles.day, accentBar(accent)]}
            >
              <Day day={day} />
              {rightValue === "wage" ? (
                <MoneyLabel isSmall isGrey rate={day.rate} unit="/HR" />
              ) : null}
              {rightValue === "hours" ? <HourLabel value={getScheduledHours(day)} /> : null}
            </Pressable>
          </Fragment>
        ))}
      </View>
      {showFooter ? <BodyText2>{strings.shift_availability_warning}</BodyText2> : null}
    </View>
  );
}

/**
 * The date is that of the start alone. A shift from ten in the evening until six in the morning
 * stands under the evening's date, with nothing to say that it ends on the next. `flex: 1` takes
 * the free width and so pushes the wage or the hours to the right edge.
 */
function Day({ day: { startsAt, endsAt } }: { day: MultidaySetEntry }) {
  const format = (time: string, pattern: string) => formatTime(time, null, { format: pattern });
  return (
    <View style={{ flex: 1 }}>
      <BodyText1 dark>{format(startsAt, "dddd, MMMM D")}</BodyText1>
      <BodyText2>{`${format(startsAt, "h:mma")} - ${format(endsAt, "h:mma")}`}</BodyText2>
    </View>
  );
}

/**
 * Rounds to two decimals at most and adds no zeros: 7.3333 becomes 733.33, then 733, and shows as
 * 7.33, while 7.5 and 8 stay as they are.
 */
const HourLabel = ({ value }: { value: number }) => (
  <Text style={styles.hours}>
    {Math.round(value * 100) / 100}
    <Text style={{ fontSize: 10 }}>{` ${strings.hours_short}`}</Text>
  </Text>
);

/**
 * `day` and `separator` have the same top margin, so a line has 15 points above it and 15 below.
 * Change both together to keep it in the middle.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: 10,
    backgroundColor: colors.mint,
  },
  day: { flexDirection: "row", alignItems: "center", marginTop: 15 },
  separator: { height: 0.75, marginTop: 15, backgroundColor: colors.smoke },
  hours: { fontFamily: "ProximaNova-Semibold", fontSize: 18, color: colors.steel },
});
