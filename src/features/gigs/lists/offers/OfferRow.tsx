/*
 * Wraps the cell of an offer in a pressable that tells its owner which gig was opened, navigates
 * to the gig's detail and then tracks the press. The memo compares props by identity, so the
 * parent has to pass the same onOpen from one render to the next, or the rows are drawn again for
 * nothing.
 */
import { memo } from "react";
import { Pressable } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import type { DistanceFilter } from "#/domain/records/filters";
import type { Shift } from "#/domain/records/shift";
import { getRoleName } from "#/domain/roles/getRoleName";
import { navigate } from "#/navigation/navigation";
import type { OpenOffer } from "#/state/worker/gigs/openOffers";
import { OfferListCell } from "./OfferListCell";

type Props = OpenOffer & {
  distanceFrom?: DistanceFilter["distanceFrom"];
  onOpen: (gig: Shift) => void;
};

/** An offer leads to its gig. With a thousand of them, only those that changed are drawn again. */
export const OfferRow = memo(function OfferRow({ offer, gig, distanceFrom, onOpen }: Props) {
  function open() {
    const roleName = getRoleName(gig);
    // The result isn't awaited, so the navigation follows at once even if the callback is still
    // reading from storage.
    onOpen(gig);
    navigate("GigDetail", {
      gigId: gig.id,
      offerId: offer.id,
      roleName,
      isCompleted: false,
      rate: offer.rate,
    });
    KelvoAnalytics.track("openGigDetail", {
      scene: "offersScene",
      action: "onPress",
      gigId: String(gig.id),
      offerId: String(offer.id),
      roleName,
    });
  }
  return (
    <Pressable role="button" onPress={open} style={({ pressed }) => pressed && { opacity: 0.6 }}>
      <OfferListCell offer={offer} gig={gig} distanceFrom={distanceFrom} />
    </Pressable>
  );
});
