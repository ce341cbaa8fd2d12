import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { addDays } from "#/domain/time/days";
import { formatTime } from "#/domain/time/format";

type Start = Pick<Shift, "startsAt"> & { locationTimezone?: string | null };
type Place = Pick<Location, "timezone"> | null;

const day = { format: "YYYY-MM-DD" };

/** The day on which a shift starts where it takes place: "2024-03-04". */
export const getStartDate = (shift: Start, location?: Place) =>
  formatTime(shift.startsAt, shift.locationTimezone || location?.timezone, day);

/** Today is the day on the phone's own calendar. */
export const isToday = (shift: Start, location?: Place, now = new Date()) =>
  getStartDate(shift, location) === formatTime(now, null, day);

export const isTomorrow = (shift: Start, location?: Place, now = new Date()) =>
  getStartDate(shift, location) === formatTime(addDays(now, 1), null, day);
