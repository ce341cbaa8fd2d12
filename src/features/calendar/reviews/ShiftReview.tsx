/*
 * Leads from the review to what can follow it. ReviewModal shows until goOn has set offers, then
 * FavoriteAndConnect takes its place; if there is nothing to offer, goOn refreshes and closes
 * instead.
 */
import { useState } from "react";
import type { Shift } from "#/domain/records/shift";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { FavoriteAndConnect, type Offers } from "./FavoriteAndConnect";
import { ReviewModal } from "./ReviewModal";

type Props = { shift: Shift; onClose: () => void };

/** The business reviews a Pro, and may keep in touch with them. */
export function ShiftReview({ shift: opened, onClose }: Props) {
  const dispatch = useAppDispatch();
  // The lists beneath go on to the next shift as soon as this one is rated.
  const [shift] = useState(opened);
  // Null stands for the review step. It is set once and never cleared, so there is no way back to
  // the review.
  const [offers, setOffers] = useState<Offers | null>(null);
  const { id, organizationId, acceptedShiftOfferUserId } = shift;

  // Reloads the shift and the pending ratings side by side. The second step calls it again after
  // its own changes.
  const refresh = () =>
    Promise.all([
      dispatch(BusinessActions.getGig(organizationId, id)),
      dispatch(BusinessActions.getPendingShiftRatings(organizationId)),
    ]);

  async function goOn(recommends: boolean, isFavorite: boolean) {
    const status = await dispatch(
      ConnectionsActions.getConnectionStatus(acceptedShiftOfferUserId ?? 0),
    );
    // If the status can't be read, all three are undefined and the connection is offered.
    const { isConnected, hasInvitationSent, hasInvitationReceived } = isSuccess(status)
      ? status.response
      : {};
    // A "no" never offers a favorite. A "yes" for a connected Pro who isn't a favorite gives {
    // favorite: true, connect: false }.
    const next = {
      favorite: recommends && !isFavorite,
      connect: !(isConnected || hasInvitationSent || hasInvitationReceived),
    };
    // Started before the next step shows, so the lists beneath don't wait for it. Only closing
    // waits for the reload.
    const refreshing = refresh();
    if (next.favorite || next.connect) {
      setOffers(next);
    } else {
      await refreshing;
      onClose();
    }
  }

  return offers ? (
    <FavoriteAndConnect shift={shift} offers={offers} refresh={refresh} onClose={onClose} />
  ) : (
    <ReviewModal shift={shift} onClose={onClose} onRated={goOn} />
  );
}
