/*
 * Gives both places of the cancel button the same set of reports, so that CancelGig picks one by
 * its place and needn't know which events lie behind it. The keys of limits are the hours that
 * useCancellationPolicy looks up for each limit in a policy.
 */
import { workAnalytics as report } from "#/analytics/workAnalytics";
import type { Shift } from "#/domain/records/shift";
import { getRoleName } from "#/domain/roles/getRoleName";

/**
 * Turns a sender that wants an id and a role name into one that takes the gig.
 */
const fromCard = (send: (gigId: number, role?: string) => void) => (gig: Shift) =>
  send(gig.id, getRoleName(gig));

const fromScreen =
  (send: (gigId: number, offerId: Shift["acceptedShiftOfferId"]) => void) => (gig: Shift) =>
    send(gig.id, gig.acceptedShiftOfferId);

/** What is reported on the way to a cancellation, by the place of its button. */
export const reports = {
  /** In the list of upcoming gigs. */
  card: {
    limits: {
      72: fromCard(report.myGigCellOn72hoursCancellationOffer),
      12: fromCard(report.myGigCellOn12hoursCancellationOffer),
      2: fromCard(report.myGigCellOn2hoursCancellationOffer),
    },
    question: fromCard(report.myGigCellOnGenericUnacceptOfferModal),
    press: fromCard(report.myGigCellOnPressCancel),
    reasonPicker: fromCard(report.myGigCellOnPressCancellationModalPositive),
    reason: fromCard(report.myGigCellOnSubmitCancellationReason),
    ignore: fromCard(report.myGigCellOnIgnoreCancelGig),
  },
  /** On the gig's own screen. */
  screen: {
    limits: {
      72: fromScreen(report.gigDetailsOn72hoursCancellationOffer),
      12: fromScreen(report.gigDetailsOn12hoursCancellationOffer),
      2: fromScreen(report.gigDetailsOn2hoursCancellationOffer),
    },
    question: fromScreen(report.gigDetailsOnGenericUnacceptOfferModal),
    // Does nothing, but must exist: CancelGig calls press without asking for the place.
    press: () => {},
    reasonPicker: fromScreen(report.gigDetailsOnPressCancellationModalPositive),
    reason: fromScreen(report.gigDetailsOnSubmitCancellationReason),
    // Passes the id alone, where fromScreen would add the offer's id.
    ignore: ({ id }: Shift) => report.gigDetailsOnIgnoreCancelGig(id),
  },
};
