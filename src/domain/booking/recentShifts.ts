import { RECENT_SHIFTS_SHOWN } from "#/domain/constants/booking";
import type { Shift } from "#/domain/records/shift";
import type { Role } from "#/domain/records/types";
import { latestFirst } from "#/domain/time/instant";
import { readTimes, type ShiftHours } from "./hours";

/** A shift that a location has booked before, to be booked again on another day. */
export type RecentShift = {
  shiftId: number;
  role: Role;
  hours: ShiftHours;
  zone: string;
};

type Booked = Pick<
  Shift,
  "id" | "role" | "startsAt" | "endsAt" | "locationTimezone" | "updated_at"
>;

/** The latest ones, each role with each hours once. */
export function getRecentShifts(
  shifts: readonly Booked[],
  roles: Readonly<Record<string, Role>>,
): RecentShift[] {
  const patterns = new Map<string, RecentShift>();
  const latest = [...shifts].sort(latestFirst);
  for (const shift of latest) {
    const role = roles[shift.role];
    const { hours } = readTimes(shift, shift.locationTimezone);
    const pattern = `${shift.role} ${hours.start} ${hours.end}`;
    if (!role || patterns.has(pattern)) continue;
    patterns.set(pattern, { shiftId: shift.id, role, hours, zone: shift.locationTimezone });
  }
  return [...patterns.values()].slice(0, RECENT_SHIFTS_SHOWN);
}
