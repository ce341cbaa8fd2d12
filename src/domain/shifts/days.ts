import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { addDays } from "#/domain/time/days";
import { dayInZone } from "#/domain/time/inZone";

type Start = Pick<Shift, "startsAt"> & { locationTimezone?: string | null };
type Place = Pick<Location, "timezone"> | null;

/** The day on which a shift starts where it takes place: "2024-03-04". */
export const getStartDate = (shift: Start, location?: Place) =>
  dayInZone(shift.startsAt, shift.locationTimezone || location?.timezone);

/** Today is the day on the phone's own calendar. */
export const isToday = (shift: Start, location?: Place, now = new Date()) =>
  getStartDate(shift, location) === dayInZone(now);

export const isTomorrow = (shift: Start, location?: Place, now = new Date()) =>
  getStartDate(shift, location) === dayInZone(addDays(now, 1));
