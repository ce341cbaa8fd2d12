import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { type Day, formatCalendarDay, moveDay } from "#/domain/time/calendar";
import { strings } from "#/strings/tableB";
import { CalendarRightArrow } from "../icons/arrows";
import { getWeeks } from "./weeks";

type Props = {
  /** Any day of the month to show. */
  month: Day;
  /** Gets the first day of the month before or after. */
  onChangeMonth: (firstDay: Day) => void;
  /** On the calendar that the days belong to, which need not be the phone's. */
  today: Day;
  selectedDay?: Day;
  onPressDay: (day: Day) => void;
  /** Earlier days are grey and can't be pressed. */
  minDay?: Day;
  /** The days with shifts, which get a dot: those that are a key here. */
  markedDays?: Readonly<Record<Day, unknown>>;
  titleFormat?: string;
  /** In place of the arrows. */
  previousText?: string;
  nextText?: string;
};

/**
 * One month of a calendar, a week in each row. The date modal of the booking forms picks a day in it,
 * and the calendar of a business shows in it where its shifts are.
 */
export function MonthGrid({
  month,
  onChangeMonth,
  today,
  selectedDay,
  onPressDay,
  minDay = "",
  markedDays = {},
  titleFormat = "MMMM YYYY",
  previousText,
  nextText,
}: Props) {
  const weeks = getWeeks(month);
  const days = weeks.flat().filter((day) => day !== null);
  const first = days[0] ?? month;

  function renderDay(day: Day) {
    const isSelected = day === selectedDay;
    const isDisabled = day < minDay;
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={formatCalendarDay(day)}
        // Android would keep a text that is taken away.
        aria-valuetext={day in markedDays ? strings.shifts : ""}
        aria-selected={isSelected}
        disabled={isDisabled}
        onPress={() => onPressDay(day)}
        style={styles.day}
      >
        <View style={[styles.circle, isSelected && { backgroundColor: colors.basil }]}>
          <Text
            maxFontSizeMultiplier={1.4}
            style={[
              styles.number,
              isDisabled && { color: colors.lightGrey },
              day === today && styles.today,
              isSelected && { color: colors.white },
            ]}
          >
            {Number(day.slice(-2))}
          </Text>
          {day in markedDays ? (
            <View style={[styles.dot, isSelected && { backgroundColor: colors.white }]} />
          ) : null}
        </View>
      </Pressable>
    );
  }

  return (
    <View>
      <View style={styles.head}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.previous_month}
          hitSlop={10}
          onPress={() => onChangeMonth(moveDay(first, -1).replace(/\d\d$/, "01"))}
          style={styles.control}
        >
          {previousText ? (
            <Text maxFontSizeMultiplier={1.2} style={styles.turn}>
              {previousText}
            </Text>
          ) : (
            <View style={{ transform: [{ scaleX: -1 }] }}>
              <CalendarRightArrow />
            </View>
          )}
        </Pressable>
        <Text role="heading" maxFontSizeMultiplier={1.2} style={styles.title}>
          {formatCalendarDay(first, titleFormat)}
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.next_month}
          hitSlop={10}
          onPress={() => onChangeMonth(moveDay(first, days.length))}
          style={[styles.control, { alignItems: "flex-end" }]}
        >
          {nextText ? (
            <Text maxFontSizeMultiplier={1.2} style={styles.turn}>
              {nextText}
            </Text>
          ) : (
            <CalendarRightArrow />
          )}
        </Pressable>
      </View>
      <View aria-hidden style={styles.week}>
        {[...Array(7).keys()].map((index) => (
          <Text key={index} maxFontSizeMultiplier={1.4} style={styles.weekday}>
            {formatCalendarDay(moveDay(SUNDAY, index), "ddd")}
          </Text>
        ))}
      </View>
      {weeks.map((week) => (
        <View key={week.find(Boolean)} style={styles.week}>
          {week.map((day, column) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the columns are the weekdays.
            <View key={column} style={styles.cell}>
              {day && renderDay(day)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const SUNDAY = "2000-01-02";

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", minHeight: 40, paddingHorizontal: 10 },
  control: { flex: 1, alignItems: "flex-start" },
  turn: { fontFamily: "ProximaNova-Semibold", fontSize: 12, color: colors.basil },
  title: { fontFamily: "ProximaNova-Semibold", fontSize: 16, color: colors.blackTitle },
  week: { flexDirection: "row" },
  weekday: {
    flex: 1,
    paddingVertical: 4,
    fontFamily: "ProximaNova-Regular",
    fontSize: 12,
    color: colors.steel,
    textAlign: "center",
  },
  cell: { flex: 1 },
  day: { alignItems: "center", paddingVertical: 2 },
  circle: {
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 18,
  },
  number: { fontFamily: "ProximaNova-Regular", fontSize: 16, color: colors.blackTitle },
  today: { fontFamily: "ProximaNova-Bold", color: colors.basil },
  dot: {
    position: "absolute",
    bottom: 3,
    width: 4,
    height: 4,
    borderRadius: 2,
    backgroundColor: colors.basil,
  },
});
