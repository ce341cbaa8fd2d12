import { formatDate } from "#/domain/time/format";
import { dayInZone, readDay } from "#/domain/time/inZone";

/** A birthday is a day on the calendar, the same in every zone. Forms hold it as "March 5, 1990". */
const format = "MMMM D, YYYY";

export const writeBirthday = (date: Date) => formatDate(date, null, { format });

/** As the servers know it: "1990-03-05". */
export const storedBirthday = (day: string | null | undefined) =>
  day ? formatDate(day.slice(0, 10), "UTC", { format }) : "";

/** Midnight in Greenwich, or undefined without a day. */
export function birthdayToStore(text: string) {
  const date = readDay(text);
  return date ? `${dayInZone(date)}T00:00:00.000Z` : undefined;
}

const ADULT_AGE = 18;

/** Turning 18 today passes. */
export function isAdult(birthday: Date, now = new Date()) {
  const [year = "", ...rest] = dayInZone(birthday).split("-");
  return [Number(year) + ADULT_AGE, ...rest].join("-") <= dayInZone(now);
}
