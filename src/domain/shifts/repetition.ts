/*
 * Turns the weekdays, start and end of a series into three texts: its pattern, its span of dates
 * and its length in weeks.
 */
import type { ShiftRecurrence } from "../records/shift";
import { dayIn, daysBetween, formatCalendarDay } from "../time/calendar";

type Series = Pick<ShiftRecurrence, "recurrenceDays" | "recurrenceStart" | "recurrenceEnd">;

const names = ["Sun", "Mon", "Tue", "Wed", "Thu", "Fri", "Sat"];

/** "Weekly", "Mar 2, 2026 - Mar 30, 2026" and "Repeats 4 weeks on Mon, Wed". */
export function getRepetition(series: Series, zone?: string | null) {
  // Position 0 of the flags is Sunday, as in the names.
  const days = names.filter((_, day) => series.recurrenceDays[day]);
  const list = days.join(", ");
  const isWeekly = days.length < 7 && list !== names.slice(1, 6).join(", ");
  // A missing end stays empty here, which later gives "To be determined" and no length.
  const [start, end] = [series.recurrenceStart, series.recurrenceEnd].map(
    (time) => time && dayIn(zone, time),
  );
  const write = (day: string) => formatCalendarDay(day, "MMM D, YYYY");
  // A begun week counts as whole: 28 days are 4 weeks, 10 days are 2.
  const weeks = start && end ? Math.ceil(daysBetween(start, end) / 7) : 0;
  return {
    pattern: isWeekly ? "Weekly" : days.length === 7 ? "Daily" : "Every weekday",
    span: `${write(start ?? "")} - ${end ? write(end) : "To be determined"}`,
    length:
      weeks > 0
        ? `Repeats ${weeks} week${weeks > 1 ? "s" : ""}${isWeekly ? ` on ${list}` : ""}`
        : null,
  };
}
