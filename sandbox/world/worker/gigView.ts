/*
 * Turns a stored shift into the answer a Pro gets. `plain` strips the inner fields from the shift
 * and from its set, and `gigOf` then adds the organization's name, the set and whatever `expand`
 * names.
 */
import { listOf } from "../../query";
import type { WorldShift } from "../records/shift";
import { shiftsInSet, withHolder } from "../shifts";
import type { World } from "../world";

/** A shift as a Pro sees it. What a request doesn't ask for is absent. */
export function gigOf(world: World, shift: WorldShift, expand?: unknown) {
  const asked = listOf(expand);
  // `plain` drops the rate, so the rates of a set are given in `multidaySet` and not in
  // `shiftSet`.
  const set = shiftsInSet(world, shift);
  return {
    ...plain(shift),
    organization: { name: world.organizations.find(({ id }) => id === shift.organizationId)?.name },
    inMultidaySet: set.length > 0,
    shiftSet: set.map(plain),
    multidaySet: set.map(({ id, startsAt, endsAt, rate }) => ({
      shiftId: id,
      startsAt,
      endsAt,
      rate,
    })),
    ...(asked.includes("location") && {
      location: world.locations.find(({ id }) => id === shift.locationId),
    }),
    ...(asked.includes("shiftRatings") && {
      shiftRatings: world.ratings.filter(({ shiftId }) => shiftId === shift.id),
    }),
    ...(asked.includes("acceptedShiftOffer") && {
      acceptedShiftOffer: shift.acceptedShiftOfferId && {
        id: shift.acceptedShiftOfferId,
        shiftId: shift.id,
        rate: shift.acceptedShiftOfferRate,
        active: shift.active,
      },
    }),
  };
}

/** Without what only the servers and the business know. */
function plain({
  rate,
  multidaySetId,
  waitlist,
  shiftMemo,
  acceptedShiftFeeRate,
  estimatedShiftFeeRate,
  ...gig
}: WorldShift) {
  // Whatever isn't named above is passed on, so a new private field of `WorldShift` must be added
  // to that list.
  return withHolder(gig);
}
