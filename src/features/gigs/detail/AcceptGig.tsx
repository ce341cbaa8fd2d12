import { useState } from "react";
import { useStore } from "react-redux";
import { gigAnalytics } from "#/analytics/gigAnalytics";
import { workAnalytics } from "#/analytics/workAnalytics";
import { hasClash, termsOfAll } from "#/domain/offers/terms";
import type { Location } from "#/domain/records/organization";
import type { Shift, ShiftOffer } from "#/domain/records/shift";
import { daysFor, daysToAccept, isAccepted } from "#/domain/shifts/actions";
import { isCanceled } from "#/domain/shifts/traits";
import { useScreen } from "#/navigation/useScreen";
import { isSuccess } from "#/state/api/call";
import { askTwice } from "#/state/askAside";
import { atMost, WARNING_MAY_TAKE_MS } from "#/state/atMost";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { currentSession } from "#/state/session";
import type { ApprovedRoleEquipment } from "#/state/worker/account/roles";
import { WorkerActions } from "#/state/worker/actions";
import { claimedGigs, findOwnGigs } from "#/state/worker/gigs/ownGigs";
import type { WorkerAppState } from "#/state/worker/reducer";
import { strings } from "#/strings/tableA";
import { notifyFailure } from "#/ui/dialogs/notify";
import type { Busy } from "#/ui/hooks/useBusy";
import { useGigDeeds } from "../deeds/useGigDeeds";
import { asksBeforeAccepting, GigStartsModal } from "../modals/GigStartsModal";
import { RequiredEquipmentsModal } from "../modals/RequiredEquipmentsModal";
import type { GigNews } from "../modals/suggested/SuggestedGigsModal";
import { type SuggestedGig, useMoreGigs } from "../modals/suggested/useMoreGigs";
import { tellFailureOf, tellOfGig } from "../modals/tellOfGig";
import type { GigAction } from "./getGigAction";
import { KelvoActionView } from "./KelvoActionView";
import { offerIn } from "./useGig";
import type { useRequiredTools } from "./useRequiredTools";

/** How it ended for these days, and other gigs that the worker may want. */
export type AcceptNews = { news: GigNews; days: Shift[]; gigs: SuggestedGig[] };

type Props = Busy<GigAction> & {
  gig: Shift;
  offer: ShiftOffer;
  location?: Location;
  roleName?: string;
  findTools: ReturnType<typeof useRequiredTools>;
  onNews: (news: AcceptNews) => void;
};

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
  const { isOnTop, setParams } = useScreen("GigDetail");
  const [missing, setMissing] = useState<ApprovedRoleEquipment[]>([]);
  const [isAsking, setIsAsking] = useState(false);
  const terms = termsOfAll(gig, offer);
  // This page and its question renew themselves, and nobody reads an open page again.
  const [read, setRead] = useState(terms);
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();
  const days = daysToAccept(gig);
  const which = { gig, days, location, roleName };
  // The offers leave such gigs out, but a push, a link or a chat can open one.
  const clashes = useWorkerState((state) => hasClash(gig, claimedGigs(state)));

  /** Its hours, and what this worker would get. */
  async function readAgain() {
    const findFrom = (startsAt: string) =>
      dispatch(WorkerActions.findOffersLike({ ...gig, startsAt }));
    const offers = await findFrom(new Date().toISOString());
    if (!isSuccess(offers) || offerIn(offers.response, gig.id)) return offers;
    // It may have moved behind more gigs than one answer holds.
    const result = await dispatch(WorkerActions.getGig(gig.id));
    if (!isSuccess(result)) return result;
    const { startsAt } = result.response.entities.gigs?.[gig.id] ?? gig;
    return findFrom(startsAt);
  }

  /** @param agreed The terms to which the worker has said yes in the question. It may have lain open for an hour. */
  async function press(agreed?: string) {
    if (isAccepted(gig)) return tell("gigAcceptFailure");
    const session = currentSession();
    const [needed, own, offers] = await Promise.all([
      findTools(),
      dispatch(findOwnGigs()),
      // The business may have moved it within the last minute.
      atMost(WARNING_MAY_TAKE_MS, askTwice(readAgain)),
    ]);
    if (session.aborted) return;
    const { entities, me } = getState();
    const fresh = entities.gigs[gig.id] ?? gig;
    const found = offers && isSuccess(offers) ? offerIn(offers.response, gig.id) : undefined;
    const newest = found ?? entities.offers[offer.id] ?? offer;
    if (newest.id !== offer.id) setParams({ offerId: newest.id });
    if (!isSuccess(own)) return tellFailureOf(which, own);
    // Whoever is too late hears that at once.
    const isTaken = isAccepted(fresh) && !isAccepted(fresh, me.id) && !isCanceled(fresh);
    if (isTaken) return tell("gigAcceptFailure");
    if (needed.length > 0) return ask(() => setMissing(needed));
    // A set that they hold already, since an earlier try went through, would seem to have changed.
    const isOther = !isAccepted(fresh) && termsOfAll(fresh, newest) !== (agreed ?? read);
    const isSpecial =
      hasClash(fresh, claimedGigs(getState())) || asksBeforeAccepting(fresh, location);
    if (isOther || (isSpecial && !agreed)) return ask(() => setIsAsking(true));
    if (!agreed) workAnalytics.gigDetailsOnAcceptOfferModal(gig.id, newest.id);
    await accept(newest.id);
  }

  /** Who has gone on to another screen can't be asked, and must know that nobody expects them at work. */
  function ask(open: () => void) {
    if (isOnTop()) return open();
    // An earlier try may have gone through, and the home tells how that ended.
    if (claimedGigs(getState()).some(({ id }) => id === gig.id)) return;
    tellOfGig({ ...which, title: strings.whoops, text: strings.you_dont_have_this_gig });
  }

  function closeQuestion() {
    setIsAsking(false);
    setRead(terms);
  }

  async function accept(offerId: number) {
    workAnalytics.gigDetailsOnSubmit("ACCEPT GIG", gig);
    const isSet = days.length > 1;
    const outcome = await deeds.accept(offerId, isSet);
    const { entities, me } = getState();
    const fresh = entities.gigs[gig.id] ?? gig;
    if (outcome && isSuccess(outcome)) {
      reportAccepted(offerId);
      await tell("gigAcceptSuccess", isSet ? daysFor(fresh, me.id) : days);
    } else if (outcome?.errorCode === 403) {
      const isDayGone = daysToAccept(fresh).length < days.length;
      if (isCanceled(fresh)) {
        const text = strings.gig_was_canceled;
        tellOfGig({ ...which, days: [gig], title: strings.whoops, text });
      } else if (isAccepted(fresh)) await tell("gigAcceptFailure");
      else if (isDayGone && isOnTop()) notifyFailure(strings.one_day_is_gone);
      // Nobody was faster: the worker may be suspended.
      else tellFailureOf(which, outcome);
    } else if (outcome) {
      tellFailureOf(which, outcome);
    }
  }

  function reportAccepted(offerId: number) {
    const { id: gigId, locationId } = gig;
    const accepted = { gigId, offerId, locationId, suggestedGigs: false };
    workAnalytics.onAcceptOffer({ scene: "gigDetailsScene", ...accepted });
    if (gig.startEndCodeRequired) gigAnalytics.onGigRequiringHandshakeCodesAccepted();
  }

  async function tell(news: GigNews, accepted?: Shift[]) {
    const gigs = isOnTop() ? await findMoreGigs(gig, accepted) : [];
    if (isOnTop()) return onNews({ news, days: accepted ?? days, gigs });
    // The worker has gone on to another screen, and must know whether they are expected at work.
    if (accepted) {
      const text = strings.you_have_accepted_this_gig;
      return tellOfGig({ ...which, days: accepted, title: strings.confirmed, text });
    }
    const { gig_not_confirmed_body_2: before, gig_not_confirmed_body_3: between } = strings;
    const place = `${location?.name ?? ""}${strings.gig_not_confirmed_body_4}`;
    const text = `${before(1)}${roleName}${between(1)}${place}`;
    tellOfGig({ ...which, title: strings.whoops, text });
  }

  return (
    <>
      <KelvoActionView
        gig={gig}
        title={strings.accept_gigs(days.length)}
        isLoading={busy !== null || deeds.busy !== null}
        onPress={() => run("accept", () => press())}
      />
      <RequiredEquipmentsModal
        visible={missing.length > 0}
        requiredTools={missing}
        onRequestClose={() => setMissing([])}
      />
      <GigStartsModal
        visible={isAsking}
        gig={gig}
        days={days.length}
        clashes={clashes}
        newRate={terms === read ? null : offer.rate}
        location={location}
        roleName={roleName}
        onRequestClose={closeQuestion}
        onAccept={() => {
          closeQuestion();
          run("accept", () => press(terms));
        }}
      />
    </>
  );
}
