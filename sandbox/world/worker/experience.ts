/*
 * Sums up what a Pro has worked, by role and in total, and which locations favor them. `rolesOf`
 * groups the shifts from `workedBy` by role, and `experienceOf` turns these groups into counts.
 * Nothing is stored, so each call reflects the world as it is at that moment.
 */
import type { KelvoExperienceSummary } from "#/domain/records/user";
import type { World } from "../world";
import { workedBy } from "./payments";

/** Which locations like this Pro. */
const fansOf = ({ sites }: World, userId: number) =>
  sites.relationships.filter(
    (one) => one.kind === "favorites" && one.active && one.userId === userId,
  );

/** What a Pro has worked in each role, and who of these locations likes them. */
export function rolesOf(world: World, userId: number) {
  const worked = workedBy(world, userId);
  // One entry per role, in the order in which the roles first appear. A shift without a duration
  // adds 0 hours, and a location where the Pro worked in two roles can be a fan in both.
  return [...new Set(worked.map(({ role }) => role))].map((role) => {
    const shifts = worked.filter((shift) => shift.role === role);
    return {
      role,
      shifts,
      hours: shifts.reduce((sum, shift) => sum + (shift.shiftDurationHours ?? 0), 0),
      fans: fansOf(world, userId).filter(({ locationId }) =>
        shifts.some((shift) => shift.locationId === locationId),
      ),
    };
  });
}

/** The same, as the profile of a Pro tells everybody. */
export function experienceOf(world: World, userId: number): KelvoExperienceSummary {
  const roles = rolesOf(world, userId);
  // All active favorites, including locations where the Pro has worked no shift, so this can
  // exceed the fans found by role.
  const locationIds = fansOf(world, userId).map(({ locationId }) => locationId);
  const businesses = world.locations.filter(({ id }) => locationIds.includes(id));
  // Counts different values: five shifts at two locations give a `shiftsCount` of 5 but a
  // `locationsCount` of 2.
  const count = <Item>(items: Item[]) => new Set(items).size;
  return {
    summaryByRole: roles.map(({ role, shifts, hours }) => ({
      role,
      hoursWorked: hours,
      shiftsCount: shifts.length,
      locationsCount: count(shifts.map(({ locationId }) => locationId)),
      organizationsCount: count(shifts.map(({ organizationId }) => organizationId)),
      positiveReviewsCount: world.ratings.filter(
        (one) =>
          one.recommends && one.userId !== userId && shifts.some(({ id }) => id === one.shiftId),
      ).length,
    })),
    totalShifts: roles.reduce((sum, { shifts }) => sum + shifts.length, 0),
    totalHours: roles.reduce((sum, { hours }) => sum + hours, 0),
    favoritedByLocationsCount: locationIds.length,
    favoritedByOrganizationsCount: count(businesses.map(({ organizationId }) => organizationId)),
  };
}
