import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";
import { gigAnalytics } from "#/analytics/gigAnalytics";
import { workAnalytics } from "#/analytics/workAnalytics";
import type { Location } from "#/domain/records/organization";
import type { Shift, ShiftOffer } from "#/domain/records/shift";
import { getShiftsInMultiDaySet, isGigMultiday } from "#/domain/shifts/traits";
import { isSuccess } from "#/state/api/call";
import { useWorkerState } from "#/state/hooks";
import type { ApprovedRoleEquipment } from "#/state/worker/account/roles";
import { strings } from "#/strings/tableA";
import { notifyFailure, tellFailure } from "#/ui/dialogs/notify";
import type { Busy } from "#/ui/hooks/useBusy";
import { useIsOpen } from "#/ui/hooks/useIsOpen";
import { useGigDeeds } from "../deeds/useGigDeeds";
import { asksBeforeAccepting, GigStartsModal } from "../modals/GigStartsModal";
import { RequiredEquipmentsModal } from "../modals/RequiredEquipmentsModal";
import type { GigNews } from "../modals/suggested/SuggestedGigsModal";
import { type SuggestedGig, useMoreGigs } from "../modals/suggested/useMoreGigs";
import type { GigAction } from "./getGigAction";
import { KelvoActionView } from "./KelvoActionView";
import type { useRequiredTools } from "./useRequiredTools";

/** How it ended, and other gigs that the worker may want. */
export type AcceptNews = { news: GigNews; gigs: SuggestedGig[] };

type Props = Busy<GigAction> & {
  gig: Shift;
  offer: ShiftOffer;
  location?: Location;
  roleName?: string;
  findTools: ReturnType<typeof useRequiredTools>;
  onNews: (news: AcceptNews) => void;
};

/** All days of a set go together. Who has given one of them back can take just that one again. */
function useDaysToAccept(gig: Shift): Shift[] {
  const userId = useWorkerState(({ me }) => me.id);
  const set = isGigMultiday(gig) ? getShiftsInMultiDaySet(gig) : [];
  const isPartlyOurs = set.some((day) => day.acceptedShiftOfferUserId === userId);
  return set.length === 0 || isPartlyOurs ? [gig] : set;
}

/** Before a gig is accepted, the worker must have the tools for it and know what is special. */
export function AcceptGig({
  gig,
  offer,
  location,
  roleName = "",
  findTools,
  busy,
  run,
  onNews,
}: Props) {
  const deeds = useGigDeeds(gig);
  const findMoreGigs = useMoreGigs();
  const isOpen = useIsOpen();
  // A push can open another gig above this one.
  const isInFront = useIsFocused();
  const [missing, setMissing] = useState<ApprovedRoleEquipment[]>([]);
  const [isAsking, setIsAsking] = useState(false);
  const days = useDaysToAccept(gig);

  async function press() {
    if (gig.acceptedShiftOfferUserId) return tellLoss();
    const needed = await findTools();
    if ("error" in needed) return tellFailure(needed);
    if (!needed.areComplete) return setMissing(needed.tools);
    if (asksBeforeAccepting(gig, location)) return setIsAsking(true);
    workAnalytics.gigDetailsOnAcceptOfferModal(gig.id, offer.id);
    await accept();
  }

  async function accept() {
    workAnalytics.gigDetailsOnSubmit("ACCEPT GIG", gig);
    const outcome = await deeds.accept(offer.id, days.length > 1);
    if (outcome && isSuccess(outcome)) {
      reportAccepted();
      onNews({ news: "gigAcceptSuccess", gigs: await findMoreGigs(gig, days) });
    } else if (outcome?.errorCode === 403) {
      await tellLoss();
    } else if (outcome) {
      tellFailure(outcome);
    }
  }

  function reportAccepted() {
    const { id: gigId, locationId } = gig;
    const accepted = { gigId, offerId: offer.id, locationId, suggestedGigs: false };
    workAnalytics.onAcceptOffer({ scene: "gigDetailsScene", ...accepted });
    if (gig.startEndCodeRequired) gigAnalytics.onGigRequiringHandshakeCodesAccepted();
  }

  async function tellLoss() {
    if (isOpen.current) return onNews({ news: "gigAcceptFailure", gigs: await findMoreGigs(gig) });
    // The worker has gone on to another screen, and may count on this gig.
    const { gig_not_confirmed_body_2: before, gig_not_confirmed_body_3: between } = strings;
    const place = `${location?.name ?? ""}${strings.gig_not_confirmed_body_4}`;
    notifyFailure(`${before(1)}${roleName}${between(1)}${place}`);
  }

  return (
    <>
      <KelvoActionView
        gig={gig}
        title={strings.accept_gigs(days.length)}
        isLoading={busy !== null}
        onPress={() => run("accept", press)}
      />
      <RequiredEquipmentsModal
        visible={missing.length > 0 && isInFront}
        requiredTools={missing}
        onRequestClose={() => setMissing([])}
      />
      <GigStartsModal
        visible={isAsking && isInFront}
        gig={gig}
        days={days.length}
        location={location}
        roleName={roleName}
        onRequestClose={() => setIsAsking(false)}
        onAccept={() => {
          setIsAsking(false);
          run("accept", accept);
        }}
      />
    </>
  );
}
