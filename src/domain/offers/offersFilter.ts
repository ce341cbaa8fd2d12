import type { Availability, DayAvailability, OffersFilter } from "#/domain/records/offersFilter";
import type { Point } from "#/platform/location/point";

const isFilled = (record: object = {}) => Object.keys(record).length > 0;

/** What the servers are asked for. `current` is where the phone is. */
export function queryOfFilter(filter: OffersFilter, current?: Point) {
  const { roles, selectedAllRoles, rate, sortByFavorite, availability, distance } = filter;
  const isFromHere = distance?.distanceFrom === "current";
  return {
    roles: selectedAllRoles ? undefined : roles,
    minShiftRate: rate,
    favoritesOnly: sortByFavorite,
    availability,
    distance: isFromHere
      ? { ...distance, currentLat: current?.lat ?? 0, currentLng: current?.lng ?? 0 }
      : distance,
  };
}

/** Whether another filter could show more offers, or show them in another order. */
export const isFiltering = (filter: OffersFilter) =>
  Boolean(
    (filter.roles && !filter.selectedAllRoles) ||
      filter.rate ||
      filter.sortByFavorite ||
      filter.sortByRate ||
      isFilled(filter.availability) ||
      isFilled(filter.distance),
  );

const days = ["sun", "mon", "tue", "wed", "thu", "fri", "sat"] as const;

const dayPart = (isFree: boolean): DayAvailability => ({
  notAvailableSelected: !isFree,
  allHoursSelected: isFree,
  morningSelected: isFree,
  afternoonSelected: isFree,
  eveningSelected: isFree,
  lateNightSelected: isFree,
});

/** The filter that a link asks for: some roles, and one day of the week. */
export function filterOfLink({ roles, availability }: Record<string, string>): OffersFilter {
  const isDay = days.some((day) => day === availability);
  const week: Availability = Object.fromEntries(
    days.map((day) => [day, dayPart(day === availability)]),
  );
  return { ...(roles && { roles }), ...(isDay && { availability: week }) };
}
