import { matchesLetters } from "../matchesWords";
import type { Favorite, Workplace } from "../records/account";
import type { Shift } from "../records/shift";

/** The device remembers the place of the chosen one in this list. */
export const WORKPLACE_ORDERS = ["name", "favorite", "date"] as const;

type Gig = Pick<Shift, "locationId" | "startsAt" | "status">;

/** The servers write ids as numbers or as texts. */
export const isFavorite = (
  favorites: readonly Favorite[],
  { locationId, organizationId }: Pick<Workplace, "locationId" | "organizationId">,
) =>
  favorites.some(
    (one) =>
      one.active &&
      String(one.locationId) === String(locationId) &&
      String(one.organizationId) === String(organizationId),
  );

/** The places whose names contain the search. By date, only those of known gigs are left. */
export function sortWorkplaces(
  places: readonly Workplace[],
  order: (typeof WORKPLACE_ORDERS)[number],
  { search, favorites, gigs }: { search: string; favorites: Favorite[]; gigs: Gig[] },
): Workplace[] {
  const found = places.filter(({ locationName }) => matchesLetters(locationName, search));
  if (order === "name") {
    return found.sort((one, other) =>
      one.locationName === other.locationName ? 0 : one.locationName < other.locationName ? -1 : 1,
    );
  }
  if (order === "favorite") {
    const likes = (place: Workplace) => Number(isFavorite(favorites, place));
    return found.sort((one, other) => likes(other) - likes(one));
  }
  const latest = gigs
    .filter(({ status }) => status !== "FILLED")
    .sort((one, other) => other.startsAt.localeCompare(one.startsAt))
    .map(({ locationId }) => String(locationId));
  const lastWorked = ({ locationId }: Workplace) => latest.indexOf(String(locationId));
  return found
    .filter((place) => lastWorked(place) >= 0)
    .sort((one, other) => lastWorked(one) - lastWorked(other));
}
