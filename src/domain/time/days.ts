import { at, DAY, type Instant } from "./instant";
import { inZone, readDay } from "./inZone";

/** The same time of day on a later day, as the phone's calendar counts. */
export const addDays = (time: Instant, days: number) => inZone(time).add(days, "days").toDate();

/** The same day, if it is one. */
const comingMonday = (day: Date) => addDays(day, (8 - inZone(day).day()) % 7);

/**
 * The Monday whose statement lists what was worked on a day like "03/24/2024". It counts from today where
 * the day can't be read, can't be right, or should have been paid by now.
 */
export function statementOf(day: string | null | undefined, now = new Date()): Date {
  const monday = comingMonday(readDay(day ?? "") ?? now);
  const daysLeft = (at(paydayOf(monday)) - at(now)) / DAY;
  return daysLeft > -1 && daysLeft < 21 ? monday : comingMonday(now);
}

/** What a Monday's statement lists arrives within a week. */
export const paydayOf = (statement: Instant) => addDays(statement, 7);
