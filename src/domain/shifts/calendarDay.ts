import { type Day, dayIn, moveDay } from "../time/calendar";
import { HOUR } from "../time/instant";
import { inZone } from "../time/inZone";

/** A service that goes on after midnight keeps its day until then. */
const NIGHT_ENDS_AT = 4;

/** By a tap, or by an order or a moved shift that has led there. */
export type Picked = { day: Day; at: number; isOrdered: boolean };

/**
 * The day that the calendar shows.
 *
 * @param isLastNightOn Some Pros of the day before are still at work.
 */
export function getCalendarDay(picked: Picked | null, now: number, isLastNightOn: boolean): Day {
  const today = dayIn(null, now);
  // Who looks at today goes on doing so after midnight, once the last Pros have gone.
  const isToday = !picked || (picked.day === dayIn(null, picked.at) && picked.day !== today);
  if (!isToday) return picked.day;
  return isLastNightOn && inZone(now).hour() < NIGHT_ENDS_AT ? moveDay(today, -1) : today;
}

/** For who returns after an absence. Some time after an order, people look for who comes today. */
export function isPickOver({ day, at, isOrdered }: Picked, now: number): boolean {
  if (isOrdered) return now - at >= HOUR;
  const today = dayIn(null, now);
  return dayIn(null, at) < today && day < today;
}
