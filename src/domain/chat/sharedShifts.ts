import type { Member } from "../records/network";
import type { Shift } from "../records/shift";
import { getPastGigs, getUpcomingGigsOrShifts } from "../shifts/lists";

type Partner = Pick<Member, "organization"> | undefined;

type OfBusiness = Partial<Pick<Shift, "organizationId" | "organization">> & Pick<Shift, "status">;

/** The worker's gigs at the business of this partner. A fellow Pro has none. */
export function getReceiverGigs<Gig extends OfBusiness>(gigs: readonly Gig[], partner: Partner) {
  const businessId = partner?.organization?.id;
  if (!businessId) return [];
  return gigs.filter(
    ({ organizationId, organization, status }) =>
      (organizationId ?? organization?.id) === businessId && status !== "CANCELED",
  );
}

/** The shifts that this partner has taken at the business. */
export const getReceiverShifts = <One extends Pick<Shift, "acceptedShiftOfferUserId" | "status">>(
  shifts: readonly One[],
  partnerId: number | string,
) =>
  shifts.filter(
    ({ acceptedShiftOfferUserId, status }) =>
      String(acceptedShiftOfferUserId) === String(partnerId) && status !== "CANCELED",
  );

/** How many lie ahead, or else how many are over. */
export function countShared(shifts: readonly Shift[], now: Date) {
  const upcoming = getUpcomingGigsOrShifts(shifts, now).length;
  return { isAhead: upcoming > 0, count: upcoming || getPastGigs(shifts).length };
}
