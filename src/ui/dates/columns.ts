/*
 * Turns a time into descriptions of wheels: the options, the picked row, and a `pick` that turns a
 * row back into a time. `DateWheels` draws them and calls `pick` when a wheel rests. Times are
 * cloned before a change, so the ones passed in stay as they were.
 */
import type { inZone } from "#/domain/time/inZone";
import { strings } from "#/strings/tableB";

type Time = ReturnType<typeof inZone>;

export type Column = {
  name: string;
  options: string[];
  /** The option that is picked now. */
  index: number;
  loops?: boolean;
  /**
   * Gets the time as it is when the wheel rests, which can be newer than the one the columns were
   * built from.
   */
  pick: (time: Time, index: number) => Time;
};

export const count = (length: number, write: (index: number) => string | number) =>
  Array.from({ length }, (_, index) => String(write(index)));

export const twoDigits = (number: number) => String(number).padStart(2, "0");

/** The wheels for a day: month, day and year in the order of the language. */
export function getDayColumns(time: Time, first: Time, last: Time): Column[] {
  const month = {
    name: strings.month,
    options: count(12, (index) => time.clone().date(1).month(index).format("MMMM")),
    index: time.month(),
    pick: (from: Time, index: number) => from.clone().month(index),
  };
  const day = {
    name: strings.day,
    options: count(time.daysInMonth(), (index) => index + 1),
    index: time.date() - 1,
    pick: (from: Time, index: number) => from.clone().date(index + 1),
  };
  // Only the years are cut to the span. Months and days stay whole, and `DatePicker` pulls a pick
  // after `maxDate` back to it.
  const year = {
    name: strings.year,
    options: count(last.year() - first.year() + 1, (index) => first.year() + index),
    index: time.year() - first.year(),
    pick: (from: Time, index: number) => from.clone().year(first.year() + index),
  };
  return strings.getLanguage() === "es" ? [day, month, year] : [month, day, year];
}

/** The wheels for a moment: the day, and the time on a clock of twelve hours. */
export function getClockColumns(time: Time, first: Time, last: Time): Column[] {
  // Counts from midnight to midnight: 6 PM on Monday to 9 AM on Tuesday is just 15 hours, but has
  // to be one row.
  const dayOf = (from: Time) =>
    from.clone().startOf("day").diff(first.clone().startOf("day"), "days");
  return [
    {
      name: strings.day,
      options: count(dayOf(last) + 1, (index) =>
        first.clone().add(index, "days").format("ddd MMM D"),
      ),
      index: dayOf(time),
      pick: (from, index) => from.clone().add(index - dayOf(from), "days"),
    },
    {
      name: strings.hour,
      options: count(12, (index) => index || 12),
      index: time.hour() % 12,
      loops: true,
      // Row 0 reads 12, so it gives hour 0 in the morning and 12 in the afternoon. Row 3 gives 3
      // or 15.
      pick: (from, index) => from.clone().hour(index + (from.hour() < 12 ? 0 : 12)),
    },
    {
      name: strings.minute,
      options: count(60, twoDigits),
      index: time.minute(),
      loops: true,
      pick: (from, index) => from.clone().minute(index),
    },
    {
      name: "AM/PM",
      options: ["AM", "PM"],
      index: time.hour() < 12 ? 0 : 1,
      // The remainder drops the half of the day first: from 15, AM gives 3 and PM stays at 15.
      pick: (from, index) => from.clone().hour((from.hour() % 12) + 12 * index),
    },
  ];
}
