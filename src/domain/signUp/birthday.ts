import { formatDate } from "#/domain/time/format";
import type { Instant } from "#/domain/time/instant";
import { inZone, readDay } from "#/domain/time/inZone";

const format = "MMMM D, YYYY";

/** A birthday as the forms show it, such as "March 5, 1990". */
export const writeBirthday = (day: Instant | null | undefined) =>
  day ? formatDate(day, null, { format }) : "";

/** Whether somebody born on this day is 18. Today counts. */
export const isAdult = (day: Date, now = new Date()) =>
  !inZone(day).startOf("day").add(18, "years").isAfter(inZone(now));

/** The servers keep midnight in UTC, so that the day is the same wherever it is read. */
export function birthdayToStore(text: string): string {
  const day = readDay(text);
  return day ? inZone(day).utc(true).toISOString() : "";
}
