import { CLOCK_IN_LEAD_MINUTES } from "#/domain/constants/shifts";
import { isActive } from "#/domain/isActive";
import type { Interview } from "#/domain/records/hiring";
import type { Shift, ShiftOffer } from "#/domain/records/shift";
import { at, DAY, HOUR, type Instant, MINUTE } from "#/domain/time/instant";
import { getShiftsInMultiDaySet, isGigMultiday } from "./traits";

/** What a Pro may do with a gig, or with an interview, right now. */

type Work = Pick<
  Shift,
  | "active"
  | "startsAt"
  | "endsAt"
  | "clockedInAt"
  | "clockedOutAt"
  | "acceptedShiftOfferId"
  | "acceptedShiftOfferUserId"
> & { status?: string };

/**
 * Without a user it tells whether anybody holds the gig. An interview has no offer and belongs to the
 * worker who sees it, so only null means that nobody does.
 */
export function isAccepted(shift: Work | null | undefined, userId?: number | null): boolean {
  // That nobody holds a shift may come as null or not at all.
  if (!shift || shift.status === "OPEN") return false;
  if (shift.status === "NOT FILLED" && !shift.acceptedShiftOfferId) return false;
  const holder = shift.acceptedShiftOfferUserId ?? null;
  if (holder !== null && typeof userId === "number") return holder === userId;
  return shift.acceptedShiftOfferId !== null;
}

/** Canceled, or over without a Pro. It may still name a holder, or not say that there is none. */
const isGone = ({ status }: Shift) => status === "CANCELED" || status === "NOT FILLED";

/** Whether this Pro is expected there. */
export const isHeldBy = (gig: Shift, userId: number | null) =>
  isAccepted(gig, userId) && !isGone(gig);

const isHeld = (work: Work) => isActive(work) && isAccepted(work);

export function canAccept(
  offer: Pick<ShiftOffer, "active"> | null | undefined,
  shift: Work,
  userId?: number | null,
  now = new Date(),
): boolean {
  return (
    (!offer || isActive(offer)) &&
    isActive(shift) &&
    !isAccepted(shift, userId) &&
    at(now) < at(shift.endsAt)
  );
}

/**
 * The days that are accepted together: those of the whole set, as long as all of them can be had. After
 * that each open day can only be taken by itself.
 */
export function daysToAccept(gig: Shift): Shift[] {
  const set = getShiftsInMultiDaySet(gig);
  const isWhole = !set.some((day) => isAccepted(day) || isGone(day));
  return isGigMultiday(gig) && isWhole ? set : [gig];
}

/** The days on which this Pro is expected, or would be after accepting the gig. */
export const daysFor = (gig: Shift, userId: number | null): Shift[] =>
  isHeldBy(gig, userId)
    ? getShiftsInMultiDaySet(gig).filter((day) => isHeldBy(day, userId))
    : daysToAccept(gig);

export function canUnaccept(shift: Work, userId?: number | null, now = new Date()): boolean {
  return (
    isActive(shift) &&
    isAccepted(shift, userId) &&
    !shift.clockedInAt &&
    !shift.clockedOutAt &&
    at(now) < at(shift.endsAt)
  );
}

/** Whether this Pro keeps other days of the same set when they give this one back. */
export const keepsOtherDays = (gig: Shift, userId: number | null) =>
  getShiftsInMultiDaySet(gig).some(
    (day) => day.id !== gig.id && isHeldBy(day, userId) && canUnaccept(day, userId),
  );

export const canCancel = (work: Work, now = new Date()) => canUnaccept(work, null, now);

const isBeforeConfirmationEnds = (work: Work, now: Date) =>
  at(now) < at(work.startsAt) - 30 * MINUTE;

export function canConfirm(
  shift: Work & Pick<Shift, "remindedAt" | "reminderConfirmedAt">,
  now = new Date(),
): boolean {
  return (
    isHeld(shift) &&
    Boolean(shift.remindedAt) &&
    !shift.reminderConfirmedAt &&
    isBeforeConfirmationEnds(shift, now)
  );
}

export function canClockIn(work: Work, now = new Date()): boolean {
  return (
    isHeld(work) &&
    !work.clockedInAt &&
    at(now) > at(work.startsAt) - CLOCK_IN_LEAD_MINUTES * MINUTE &&
    at(now) < at(work.endsAt)
  );
}

/** Also says whether the work is in progress. */
export const canClockOut = (work: Work) =>
  isHeld(work) && Boolean(work.clockedInAt) && !work.clockedOutAt;

export function confirmedWaittingForClockIn(shift: Work, now = new Date()): boolean {
  return (
    isHeld(shift) &&
    !shift.clockedInAt &&
    at(now) > at(shift.startsAt) - DAY &&
    isBeforeConfirmationEnds(shift, now)
  );
}

/** The Pro is late. */
export const isDelay = (shift: Work, now = new Date()) =>
  canClockIn(shift, now) && at(now) > at(shift.startsAt);

export const canCancelInterview: (interview: Interview, now?: Date) => boolean = canCancel;
export const canClockInInterview: (interview: Interview, now?: Date) => boolean = canClockIn;
export const canClockOutInterview: (interview: Interview) => boolean = canClockOut;

export const canConfirmInterview = (interview: Interview, now = new Date()) =>
  isHeld(interview) && !interview.confirmedAt && isBeforeConfirmationEnds(interview, now);

/** From here on the app asks a Pro who is still clocked in whether the gig has ended. */
export function shouldContinueToClockOutContactModal(
  shift: Pick<Shift, "endsAt">,
  time: Instant | null | undefined,
): boolean {
  return at(time) >= at(shift.endsAt) + 30 * MINUTE;
}

export const shouldShowGigEndConfirmationModal = (shift: Pick<Shift, "endsAt">, now = new Date()) =>
  shouldContinueToClockOutContactModal(shift, now);

/** The worker's position is of interest from an hour before a gig to two hours after it. */
export function isWithinLocationUploadTimeFrame(
  time: Instant,
  shifts: readonly Pick<Shift, "startsAt" | "endsAt">[],
): boolean {
  return shifts.some(
    ({ startsAt, endsAt }) => at(time) >= at(startsAt) - HOUR && at(time) <= at(endsAt) + 2 * HOUR,
  );
}
