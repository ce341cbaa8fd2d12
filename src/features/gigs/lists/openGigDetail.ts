/*
 * Navigates to the detail of a gig with the offer id and rate that the gig itself carries, then
 * tracks the press.
 */
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import type { Shift } from "#/domain/records/shift";
import { getRoleName } from "#/domain/roles/getRoleName";
import { navigate } from "#/navigation/navigation";

/** Opens one of the worker's own gigs. */
export function openGigDetail(gig: Shift, isCompleted = false) {
  const { id: gigId, acceptedShiftOfferId: offerId, acceptedShiftOfferRate: rate } = gig;
  const roleName = getRoleName(gig);
  // A null offer id or rate becomes undefined for the navigation, while the event below sends null
  // for a missing offer.
  navigate("GigDetail", {
    gigId,
    offerId: offerId ?? undefined,
    roleName,
    isCompleted,
    rate: rate ?? undefined,
  });
  KelvoAnalytics.track("openGigDetail", {
    scene: "gigsScene",
    action: "onPress",
    gigId: String(gigId),
    offerId: offerId ? String(offerId) : null,
    roleName,
  });
}
