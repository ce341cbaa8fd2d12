/*
 * Turns the world's shifts into what a business gets to see. `businessShift` starts from
 * `ownPart`, which removes private fields, and adds the set, rates, review and holder, plus extras
 * that the request asks for. `plainShift` runs the same steps and then drops the fields that
 * belong to the calendar's version alone.
 */
import { listOf } from "../../query";
import { ratesOf } from "../pay";
import type { WorldShift } from "../records/shift";
import { shiftsInSet, withHolder } from "../shifts";
import { everybody } from "../social/people";
import type { World } from "../world";
import { isRelated } from "./sites";

/** What the business pays for a shift, in cents per hour. */
export const feeOf = ({ acceptedShiftFeeRate, estimatedShiftFeeRate }: WorldShift) =>
  acceptedShiftFeeRate ?? estimatedShiftFeeRate ?? 0;

/**
 * A shift can have ratings from other people too, so only one whose author is a business user
 * counts.
 */
export const reviewOf = ({ ratings, orgUsers }: World, shift: WorldShift) =>
  ratings.find(
    ({ shiftId, userId }) => shiftId === shift.id && orgUsers.some(({ id }) => id === userId),
  );

/**
 * A shift that nobody has clocked out of isn't waiting, even if its end has passed.
 */
export const isWaitingForReview = (world: World, shift: WorldShift) =>
  Boolean(shift.clockedOutAt) && !reviewOf(world, shift);

/** Only the version that the calendar asks for has the names, the zone and whoever holds the shift. */
const isInVersionAlone = (field: string) =>
  /^(location|role)(Name|Code|Timezone)$|^(onsiteContact|acceptedShiftOffer)./.test(field);

/**
 * `locationName` and `acceptedShiftOfferUserId` go, while `locationId` stays. The pattern wants at
 * least one more character after `acceptedShiftOffer`, so a field of just that name stays too.
 */
const plain = (shift: object) =>
  Object.fromEntries(Object.entries(shift).filter(([field]) => !isInVersionAlone(field)));

export const plainShift = (world: World, shift: WorldShift) => plain(businessShift(world, shift));

/** Without what only the servers and the Pros know. */
function ownPart({ rate, waitlist, multidaySetId, shiftExclusivityType, ...own }: WorldShift) {
  // Taken out here because `businessShift` adds the promo code back only on request.
  const { shiftPromoCode, ...shift } = own;
  return { ...withHolder(shift), exclusivityType: shiftExclusivityType ?? null };
}

/** A shift as its business sees it. What a request doesn't ask for is absent. */
export function businessShift(
  world: World,
  shift: WorldShift,
  asked: Record<string, unknown> = {},
) {
  // `userId` is empty while nobody holds the shift, and `pro` is then undefined.
  const { locationId, startsAt, acceptedShiftOfferUserId: userId } = shift;
  const { rate, shiftPromoCode } = shift;
  const expand = listOf(asked.expand);
  const set = shiftsInSet(world, shift);
  const pro = everybody(world).find(({ id }) => id === userId);
  // Returning means that the same Pro has clocked out of a shift at this location that ended
  // before this one starts. Without a holder the result isn't used, as the check on `userId` below
  // sees to.
  const isReturning = world.shifts.some(
    (one) =>
      one.locationId === locationId &&
      one.acceptedShiftOfferUserId === userId &&
      one.clockedOutAt &&
      one.endsAt < startsAt,
  );
  // Spreading false adds nothing, which is how a field that wasn't asked for stays absent. The
  // rates are worked out from the business's fee in place of the Pro's `rate`: with no accepted
  // fee and an estimate of 3500, they start from 3500.
  return {
    ...ownPart(shift),
    inMultidaySet: set.length > 0,
    shiftSet: set.map((day) => plain(ownPart(day))),
    multidaySet: set.map((one) => ({
      shiftId: one.id,
      startsAt: one.startsAt,
      endsAt: one.endsAt,
      rate: feeOf(one),
    })),
    rates: ratesOf({ ...shift, rate: feeOf(shift) }),
    organizationShiftRatingId: reviewOf(world, shift)?.id ?? null,
    acceptedShiftOfferUserFirstName: pro?.firstName,
    acceptedShiftOfferUserLastName: pro?.lastName,
    ...(expand.includes("acceptedShiftOffer.user.worker") && {
      acceptedShiftOffer: pro
        ? { id: shift.acceptedShiftOfferId, shiftId: shift.id, userId, rate, user: pro }
        : null,
    }),
    ...(expand.includes("shiftPromoCode.organizationPromoCode.promoCode") && { shiftPromoCode }),
    ...(Boolean(asked.checkFavorite) && {
      isProFavorited: isRelated(world, "favorites", locationId, userId),
    }),
    ...(Boolean(asked.checkReturning) && { isProReturning: Boolean(userId) && isReturning }),
  };
}
