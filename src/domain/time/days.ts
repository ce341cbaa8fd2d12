import type { Instant } from "./instant";
import { inZone } from "./inZone";

/** The same time of day on a later day, as the phone's calendar counts. */
export const addDays = (time: Instant, days: number) => inZone(time).add(days, "days").toDate();

/** Today, if it is one. */
export function comingMonday(now = new Date()): Date {
  const daysUntil = (8 - inZone(now).day()) % 7;
  return addDays(now, daysUntil);
}

/** What a Monday's statement lists arrives within a week. */
export const paydayOf = (statement: Instant) => addDays(statement, 7);
