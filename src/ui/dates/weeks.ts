import { type Day, formatCalendarDay, moveDay } from "#/domain/time/calendar";

/** The days of a month in rows from Sunday to Saturday, with null before the first and after the last. */
export function getWeeks(dayOfMonth: Day): (Day | null)[][] {
  const first = dayOfMonth.replace(/\d\d$/, "01");
  const weeks: (Day | null)[][] = [];
  // The last week of the month before may reach into this one.
  const start = moveDay(first, -Number(formatCalendarDay(first, "d")));
  for (let sunday = start; sunday.slice(0, 7) <= first.slice(0, 7); sunday = moveDay(sunday, 7)) {
    const week = Array.from({ length: 7 }, (_, index) => moveDay(sunday, index));
    weeks.push(week.map((day) => (day.slice(0, 7) === first.slice(0, 7) ? day : null)));
  }
  return weeks;
}
