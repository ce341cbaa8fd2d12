import { MIN_BOOKING_LEAD_HOURS, STANDING_SHIFT_MIN_DAYS_AHEAD } from "#/domain/constants/booking";
import { type Day, dayIn, moveDay } from "#/domain/time/calendar";
import { at, HOUR } from "#/domain/time/instant";

/** Everything here counts on the calendar of the location, which may be a day ahead of the phone's. */

/** The first day on which a shift can start. Late in the evening that is tomorrow. */
export const getFirstDay = (zone?: string | null, now = new Date()): Day =>
  dayIn(zone, at(now) + MIN_BOOKING_LEAD_HOURS * HOUR);

/** The same for a standing shift. */
export const getFirstStandingDay = (zone?: string | null, now = new Date()): Day =>
  moveDay(dayIn(zone, now), STANDING_SHIFT_MIN_DAYS_AHEAD);

export const laterDay = (one: Day, other: Day): Day => (one > other ? one : other);
