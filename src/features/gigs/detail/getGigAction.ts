import type { Shift, ShiftOffer } from "#/domain/records/shift";
import {
  canAccept,
  canClockIn,
  canConfirm,
  canUnaccept,
  isAccepted,
} from "#/domain/shifts/actions";
import { isRated, reviewExpired } from "#/domain/shifts/review";

export type GigAction = "accept" | "confirm" | "cancel" | "review";

/**
 * What the foot of the screen offers: never more than one thing. A gig that another Pro holds can be
 * asked for too, since it may have become free. The worker then hears how it stands.
 */
export function getGigAction(
  gig: Shift,
  offer: ShiftOffer | undefined,
  userId: number,
  now: Date,
): GigAction | null {
  if (!isAccepted(gig, userId))
    return offer && canAccept(offer, gig, userId, now) ? "accept" : null;
  if (canConfirm(gig, now)) return "confirm";
  if (canUnaccept(gig, userId, now) && !canClockIn(gig, now)) return "cancel";
  const isWorked = gig.clockedInAt && gig.clockedOutAt;
  return isWorked && !isRated(gig, userId) && !reviewExpired(gig, now) ? "review" : null;
}
