import type { Interview } from "#/domain/records/hiring";
import type { Shift } from "#/domain/records/shift";
import { at } from "#/domain/time/instant";
import {
  canCancelInterview,
  canClockInInterview,
  canClockOutInterview,
  canConfirmInterview,
} from "./actions";

type Times = { startsAt: string; endsAt: string };

/** Whether a gig still lies ahead of the Pro who holds it. It doesn't ask who that is. */
export function isBelongToCurrentTab(
  shift: Pick<Shift, "status" | "clockedInAt" | "clockedOutAt">,
): boolean {
  const isUnderWay = Boolean(shift.clockedInAt) && !shift.clockedOutAt;
  return shift.status === "FILLED" || (shift.status === "IN REVIEW" && isUnderWay);
}

export const getUpcomingGigsOrShifts = <Item extends { startsAt: string }>(
  list: readonly Item[],
  now = new Date(),
) => list.filter(({ startsAt }) => at(startsAt) > at(now));

/** The server's list begins with the oldest. */
export const getPastGigs = <Gig extends Shift>(shifts: readonly Gig[]) =>
  shifts.filter((shift) => !isBelongToCurrentTab(shift)).reverse();

/**
 * What lies ahead or goes on now, the earliest first. No request brings interviews into the gigs, so only
 * a test hands any over.
 */
export function getCurrentGigsAndInterviews<Gig extends Shift, Meeting extends Interview = never>(
  shifts: readonly Gig[],
  interviews: readonly Meeting[] = [],
  now = new Date(),
): (Gig | Meeting)[] {
  const isCurrent = (interview: Interview) =>
    canCancelInterview(interview, now) ||
    canConfirmInterview(interview, now) ||
    canClockInInterview(interview, now) ||
    canClockOutInterview(interview);
  return [...shifts.filter(isBelongToCurrentTab), ...interviews.filter(isCurrent)].sort(
    (one, other) => at(one.startsAt) - at(other.startsAt),
  );
}

/** Gigs that start at the same time are all next. */
export function isNextGig(
  shift: { startsAt: string },
  list: readonly { startsAt: string; clockedInAt?: string | null }[],
  now = new Date(),
): boolean {
  const next = list.find((entry) => at(entry.startsAt) > at(now) || entry.clockedInAt === null);
  return next !== undefined && at(next.startsAt) === at(shift.startsAt);
}

/** Whether nobody could work both to the end. Double shifts only touch. */
export const clashesWith = (shift: Times, others: readonly Times[]) =>
  others.some(
    (other) => at(shift.startsAt) < at(other.endsAt) && at(other.startsAt) < at(shift.endsAt),
  );

/** For what the app proposes. Here a gig that starts when another ends is too close to it. */
export const overlapWithOtherGigs = (shift: Times, others: readonly Times[]) =>
  others.some(
    (other) => at(shift.startsAt) <= at(other.endsAt) && at(other.startsAt) <= at(shift.endsAt),
  );

export const filterSuggestedOffersOverlappingWithUpcomingGigs = <
  Offer extends { shift?: Times | null },
>(
  offers: readonly Offer[],
  shifts: readonly Times[],
) => offers.filter(({ shift }) => shift && !overlapWithOtherGigs(shift, shifts));
