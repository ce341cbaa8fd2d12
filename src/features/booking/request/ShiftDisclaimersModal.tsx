/*
 * Puts a question before the booking of a short or long shift and lets the user correct the times,
 * and for a single date the number of Pros, without going back. Edits go to the parent as partial
 * schedules and return as new props, along with a fresh warning. Confirming is possible only while
 * that warning is empty. Closing is left to the parent on both ways out.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { isStanding, type Schedule } from "#/domain/booking/schedule";
import { getLength, listWeekdays } from "#/domain/booking/summary";
import { WEEKLY_ON_CERTAIN_DAYS } from "#/domain/constants/booking";
import { colors } from "#/domain/constants/colors";
import { formatCalendarDay } from "#/domain/time/calendar";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { Sheet } from "#/ui/modals/Sheet";
import { BodyText1, Header3 } from "#/ui/typography/Typography";
import { CounterComponent } from "../fields/CounterComponent";
import { type OpenWheels, ShiftTimes } from "../fields/ShiftTimes";

type Props = {
  /**
   * Chosen by the parent and not worked out from the hours here, so the question stays the same
   * during an edit unless the parent changes it.
   */
  type: "shortShift" | "longShift";
  schedule: Schedule;
  /** What is wrong with the times by now. */
  warning: string;
  /**
   * Carries only the field that changed, hours or number, so the parent has to merge it into the
   * schedule and not replace the schedule with it.
   */
  onChange: (changes: Partial<Schedule>) => void;
  /** What the reports call this order. */
  report: { locationId?: number; roleName?: string; tempShiftId: string };
  confirmShift: () => void;
  onRequestClose: () => void;
};

/** Asks whether an unusually short or long shift is meant, which can be changed right here. */
export function ShiftDisclaimersModal({
  type,
  schedule,
  warning,
  onChange,
  report,
  confirmShift,
  onRequestClose,
}: Props) {
  // The wheels start closed; a press on the start or end time opens them.
  const [open, setOpen] = useState<OpenWheels>(null);
  const { hours, number, days } = schedule;
  // Counts the chosen dates, not the repetitions: a standing shift with one start date is single,
  // too, and shows the counter.
  const isSingle = days.length === 1;
  // Several dates have their own wording only for long shifts. Three short ones therefore find
  // nothing in severalDays and get the question for a single short shift.
  const { title, text } = isSingle ? questions[type] : (severalDays[type] ?? questions[type]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time it opens.
  useEffect(() => KelvoAnalytics.track("ShiftDisclaimersDialog", { ...report, type }), []);

  return (
    <Sheet
      name={title}
      onRequestClose={onRequestClose}
      foot={
        <ActionButtonView
          fixed
          title="CONFIRM SHIFT"
          isDisabled={warning !== ""}
          onPress={confirmShift}
        />
      }
    >
      <View style={styles.content}>
        <Header3 role="heading">{title}</Header3>
        <BodyText1 dark>{text}</BodyText1>
        <View style={styles.shift}>
          <BodyText1 bold>{describeDays(schedule)}</BodyText1>
          <ShiftTimes
            hours={hours}
            warning={warning}
            open={open}
            onOpen={setOpen}
            onChange={(changed) => onChange({ hours: changed })}
          />
        </View>
        {isSingle ? (
          <View style={styles.count}>
            <BodyText1 bold>HOW MANY PROS:</BodyText1>
            <CounterComponent
              number={number}
              onChange={(changed) => onChange({ number: changed })}
            />
          </View>
        ) : null}
      </View>
    </Sheet>
  );
}

/**
 * The 4 and 10 hours are plain text here, while `type` comes from outside, so the wording has to
 * be kept in step with the limits by hand.
 */
const questions = {
  shortShift: {
    title: "Short shifts are hard to fill",
    text: "Pros on Kelvo tend to prefer shifts that are at least 4 hours long. Want to add more time to your shift?",
  },
  longShift: {
    title: "This shift is longer than 10 hours",
    text: "Are you sure you want to book a shift that is more than 10 hours long?",
  },
};

/**
 * Partial, so that the type makes the lookup allow for a missing entry and the fallback cannot be
 * forgotten.
 */
const severalDays: Partial<typeof questions> = {
  longShift: {
    title: "These shifts are longer than 10 hours!",
    text: "Are you sure you want to book multiple shifts that are more than 10 hours long?",
  },
};

/**
 * Words the dates for the head of the shift: one date stands alone, several are joined after "On",
 * and a standing shift tells its rhythm and range instead.
 */
function describeDays(schedule: Schedule) {
  const { days, recurrence, certainDays } = schedule;
  const dates = days.map((day) => formatCalendarDay(day)).join(", ");
  if (!isStanding(schedule)) return days.length > 1 ? `On ${dates}` : dates;
  // A standing shift that is not on certain weekdays reads "Daily", so a further kind of
  // recurrence would need its own words here.
  const often =
    recurrence === WEEKLY_ON_CERTAIN_DAYS ? `Weekly on ${listWeekdays(certainDays)}` : "Daily";
  // When no length is found the range is empty, and the trim leaves just "Daily" without a space
  // behind it.
  return `${often} ${getLength(schedule)?.dayFormatRange ?? ""}`.trim();
}

const styles = StyleSheet.create({
  content: { gap: 12 },
  shift: { gap: 12, paddingLeft: 12, borderLeftWidth: 3, borderLeftColor: colors.basil },
  count: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
