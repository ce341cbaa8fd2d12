import { LIMIT_BOOKING_ROLES } from "#/domain/constants/booking";
import type { Location } from "#/domain/records/organization";
import type { Role } from "#/domain/records/types";

/** A role as the form lists it, under a heading such as "FRONT OF HOUSE". */
export type RoleOption = Role & { type: string };

const compare = (one: string, other: string) => (one < other ? -1 : Number(one > other));

/** The roles that can be booked at a location. */
export function getLocationRoles(
  location: Pick<Location, "roles" | "zipCode"> | undefined,
  roles: Readonly<Record<string, Role>>,
): RoleOption[] {
  // A number has lost the zero in front.
  const zipCode = String(location?.zipCode ?? "").padStart(5, "0");
  return (location?.roles ?? [])
    .filter(({ roleValue }) => !LIMIT_BOOKING_ROLES[roleValue]?.includes(zipCode))
    .flatMap(({ roleValue }) => {
      const role = roles[roleValue];
      const type = (role?.displayType ?? "").replaceAll("_", " ").toUpperCase();
      return role ? [{ ...role, type }] : [];
    })
    .sort((one, other) => compare(one.type, other.type) || compare(one.name, other.name));
}
