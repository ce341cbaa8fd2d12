/*
 * Finds the open shifts that a Pro may take and narrows them by what a request asks for.
 * openGigsFor starts from the world's shifts and checks status, start, role and the exclusivity of
 * the shift; filterGigs takes a list of gigs and drops those that miss any part of the query. Both
 * return new arrays, so world.shifts keeps its order. What a business thinks of a Pro comes from
 * isRelated and pastProsOf, what a Pro likes from pros.favorites.
 */
import { SHIFT_EXCLUSIVITY_TYPE } from "#/domain/constants/shifts";
import type { Location } from "#/domain/records/organization";
import type { User } from "#/domain/records/user";
import { listOf } from "../../query";
import { isRelated, pastProsOf } from "../business/sites";
import type { WorldShift } from "../records/shift";
import { milesTo } from "../ways";
import type { World } from "../world";

/** The gigs that a Pro could take, the next one first. */
export function openGigsFor(world: World, user: User): WorldShift[] {
  // Without approval or roles this is an empty list, so no shift passes the role check below.
  const roles = (user.worker?.approved && user.userRoles?.map(({ role }) => role)) || [];
  // Times are compared as text, so startsAt needs the same ISO form in UTC that toISOString gives.
  const now = new Date().toISOString();
  return world.shifts
    .filter((shift) => shift.status === "OPEN" && shift.startsAt > now)
    .filter((shift) => roles.includes(shift.role) && isMeantFor(world, shift, user.id))
    .sort((one, other) => one.startsAt.localeCompare(other.startsAt));
}

function isMeantFor(
  world: World,
  { locationId, shiftExclusivityType }: WorldShift,
  userId: number,
) {
  // Goes first, so the blacklist also beats a favorite and a shift that is open to everybody.
  if (isRelated(world, "blacklist", locationId, userId)) return false;
  const isFavorite = isRelated(world, "favorites", locationId, userId);
  if (shiftExclusivityType === SHIFT_EXCLUSIVITY_TYPE.MY_FAVORITES_ONLY) return isFavorite;
  if (shiftExclusivityType === SHIFT_EXCLUSIVITY_TYPE.MY_FAVORITES_AND_PAST_PROS_ONLY) {
    return isFavorite || pastProsOf(world, locationId).includes(userId);
  }
  return true;
}

/** The filter of a request for offers. */
export function filterGigs(
  world: World,
  user: User,
  gigs: WorldShift[],
  query: Record<string, unknown>,
) {
  const { roles, minShiftRate = 0, favoritesOnly, dayFrames, locationId, startsAtOrAfter } = query;
  // "110,200" becomes [110, 200]; without roles the list is empty, and every role is let through.
  const wantedRoles = String(roles ?? "")
    .split(",")
    .filter(Boolean)
    .map(Number);
  const frames = dayFrames === undefined ? null : listOf(dayFrames);
  return gigs.filter((gig) => {
    const location = world.locations.find(({ id }) => id === gig.locationId);
    return (
      (wantedRoles.length === 0 || wantedRoles.includes(gig.role)) &&
      gig.rate >= Number(minShiftRate) &&
      (!favoritesOnly || isFavoritePlace(world, user.id, gig.locationId)) &&
      (!frames || frames.includes(frameOf(gig))) &&
      (!locationId || gig.locationId === Number(locationId)) &&
      (!startsAtOrAfter || gig.startsAt >= String(startsAtOrAfter)) &&
      isNear(user, location, query)
    );
  });
}

/**
 * A like that was taken back stays in the list with active false, so the flag has to be checked.
 */
export const isFavoritePlace = ({ pros }: World, userId: number, locationId: number) =>
  pros.favorites.some(
    (one) => one.active && one.userId === userId && one.locationId === locationId,
  );

const days = ["sun", "mon", "tues", "wed", "thur", "fri", "sat"];

/** The part of the week in which a gig starts where it takes place, such as "tues_eve". */
function frameOf({ startsAt, locationTimezone: timeZone }: WorldShift) {
  // The clock time of the gig's zone is read back as if it were this machine's, so getHours and
  // getDay answer for the gig's place. As an instant the date is wrong.
  const there = new Date(new Date(startsAt).toLocaleString("en-US", { timeZone }));
  // Each part has six hours: 17 / 6 rounds down to 2, "aft", and 18 / 6 is 3, "eve".
  const part = ["late", "morn", "aft", "eve"][Math.floor(there.getHours() / 6)];
  return `${days[there.getDay()]}_${part}`;
}

const NO_LIMIT = 50;

function isNear(
  { worker, geo }: User,
  location: Location | undefined,
  query: Record<string, unknown>,
) {
  const { origin, distance = NO_LIMIT } = query;
  // A distance of 50 is the same as none: nothing is measured then, not even for a gig whose
  // location is unknown.
  if (Number(distance) === NO_LIMIT) return true;
  // The coordinates have the longitude first.
  const [lng = 0, lat = 0] = geo?.point?.coordinates ?? [];
  const from = {
    home: { lat: worker?.addressLatitude ?? lat, lng: worker?.addressLongitude ?? lng },
    current: { lat: Number(query.lat), lng: Number(query.lng) },
  }[String(origin)] ?? { lat, lng };
  return milesTo(location, from) <= Number(distance);
}
