/*
 * Builds the notice about a coming shift, or an empty list that callers can spread or return as it
 * is.
 */
import type { WorldShift } from "../world/records/shift";
import type { World } from "../world/world";
import type { Notice } from "./feature";

/** About the first shift to come that is like this, if there is one. */
export function shiftNotice(
  { shifts }: World,
  name: string,
  lead: string,
  isMeant: (shift: WorldShift) => boolean,
): Notice[] {
  const now = new Date().toISOString();
  // ISO times in UTC sort as text. The first match in the order of the list wins, not the earliest
  // start.
  const shift = shifts.find((one) => one.active && one.startsAt > now && isMeant(one));
  if (!shift) return [];
  const { id, startsAt, endsAt, locationTimezone, role, rate } = shift;
  const roleName = shift.roleName ?? "";
  const locationName = shift.locationName ?? "";
  // Every value is a string; numbers are converted and missing texts become empty.
  const data = {
    shiftId: String(id),
    startsAt,
    endsAt,
    timezone: locationTimezone ?? "",
    role: String(role),
    offerRate: String(rate),
    locationName,
  };
  return [{ name, text: `${lead}: ${roleName} at ${locationName}`, data }];
}
