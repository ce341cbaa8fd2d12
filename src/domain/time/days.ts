import type { Instant } from "./instant";
import { inZone } from "./inZone";

/** The same time of day on a later day, as the phone's calendar counts. */
export const addDays = (time: Instant, days: number) => inZone(time).add(days, "days").toDate();

/** Today, if it is one. */
export function comingMonday(now = new Date()): Date {
  const daysUntil = (8 - inZone(now).day()) % 7;
  return addDays(now, daysUntil);
}

/** Of the week after this one, which begins on a Sunday. */
export const mondayOfNextWeek = (now = new Date()) => addDays(now, 8 - inZone(now).day());
