import { at, DAY, type Instant } from "./instant";
import { inZone } from "./inZone";

/** A day without an hour, such as "2024-03-04". Texts sort and compare as the days do. */
export type Day = string;

const asDay = "YYYY-MM-DD";

/** The day on the calendar of a place. Without a zone it is the phone's. */
export const dayIn = (zone?: string | null, time: Instant = new Date()): Day =>
  inZone(time, zone).format(asDay);

/** A day that can't be read gives "Invalid date", which sorts behind all others. */
export const moveDay = (day: Day, by: number): Day =>
  inZone(at(day) + by * DAY, "UTC").format(asDay);

/** Sunday is 0. */
export const weekdayOf = (day: Day): number => new Date(day).getUTCDay();

export const daysBetween = (first: Day, last: Day): number =>
  inZone(last, "UTC").diff(inZone(first, "UTC"), "days");

/** From the first moment of a day to the last one of another, wherever in these zones they begin and end. */
export function spanOfDays(first: Day, last: Day, zones: readonly (string | null)[]) {
  const starts = zones.map((zone) => at(inZone(first, zone).toDate()));
  const ends = zones.map((zone) => at(inZone(moveDay(last, 1), zone).toDate()) - 1);
  return {
    startsAtOrAfter: new Date(Math.min(...starts)).toISOString(),
    startsAtOrBefore: new Date(Math.max(...ends)).toISOString(),
  };
}

export const formatCalendarDay = (day: Day, format = "MMMM D, YYYY") =>
  inZone(day, "UTC").format(format);
