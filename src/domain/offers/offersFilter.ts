import type { Availability, DistanceFilter, OffersFilter } from "#/domain/records/filters";
import type { Point } from "#/platform/location/point";
import { dayKeys, wholeDay } from "./availability";
import type { DistanceQuery } from "./filterQuery";

const isFilled = (record: object = {}) => Object.keys(record).length > 0;

/** Without any position the distances count from home: an unknown place is not the middle of the sea. */
function queryOfDistance(
  { distanceFrom, maxDistance, latitude, longitude }: DistanceFilter,
  current?: Point | null,
): DistanceQuery {
  if (distanceFrom !== "current") return { distanceFrom, maxDistance };
  const { lat: currentLat, lng: currentLng } = current ?? { lat: latitude, lng: longitude };
  if (!currentLat || !currentLng) return { distanceFrom: "home", maxDistance };
  return { distanceFrom, maxDistance, currentLat, currentLng };
}

/** What the servers are asked for. `current` is where the phone is, or was last. */
export function queryOfFilter(filter: OffersFilter, current?: Point | null) {
  const { roles, selectedAllRoles, rate, sortByFavorite, availability, distance } = filter;
  return {
    roles: selectedAllRoles ? undefined : roles,
    minShiftRate: rate,
    favoritesOnly: sortByFavorite,
    availability,
    distance: distance && queryOfDistance(distance, current),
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

/** The roles in a text such as "110,200". A link can bring any text. */
export const rolesIn = (text = "") =>
  text
    .split(",")
    .filter((role) => /^\d+$/.test(role))
    .join();

/** The filter that a link asks for: some roles, and one day of the week. */
export function filterOfLink(link: Record<string, string>): OffersFilter {
  const { availability } = link;
  const roles = rolesIn(link.roles);
  const isDay = dayKeys.some((day) => day === availability);
  const week: Availability = Object.fromEntries(
    dayKeys.map((day) => [day, wholeDay(day === availability)]),
  );
  return { ...(roles && { roles }), ...(isDay && { availability: week }) };
}
