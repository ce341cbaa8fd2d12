import type { Instant } from "./instant";
import { inZone } from "./inZone";

/** A day without an hour, such as "2024-03-04". Texts sort and compare as the days do. */
export type Day = string;

const asDay = "YYYY-MM-DD";

/** The day on the calendar of a place. Without a zone it is the phone's. */
export const dayIn = (zone?: string | null, time: Instant = new Date()): Day =>
  inZone(time, zone).format(asDay);

export const moveDay = (day: Day, by: number): Day =>
  inZone(day, "UTC").add(by, "days").format(asDay);

export const daysBetween = (first: Day, last: Day): number =>
  inZone(last, "UTC").diff(inZone(first, "UTC"), "days");

export const formatCalendarDay = (day: Day, format = "MMMM D, YYYY") =>
  inZone(day, "UTC").format(format);
