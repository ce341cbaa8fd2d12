/*
 * Leads the worker from the news about one gig through choosing more of them to hearing how those
 * went. `step` decides which modal is visible, and the lists of suggested, chosen, taken and
 * confirmed gigs are shared by all steps. Accepting first fetches the current offers, stops if the
 * terms of a chosen one have changed, and only then sends the acceptance. If some gigs fail, the
 * worker stays on the choosing page, and the results of that round are added to those of the next.
 */
import { useState } from "react";
import { createId } from "#/analytics/createId";
import { workAnalytics } from "#/analytics/workAnalytics";
import { GIG_CONFIRMED_MODAL_TYPE } from "#/domain/constants/shifts";
import { termsOf } from "#/domain/offers/terms";
import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { daysFor } from "#/domain/shifts/actions";
import { overlapWithOtherGigs } from "#/domain/shifts/lists";
import { rowsOf } from "#/state/answers";
import { isSuccess } from "#/state/api/call";
import { askTwice } from "#/state/askAside";
import { atMost, WARNING_MAY_TAKE_MS } from "#/state/atMost";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { acceptSuggestedGigs } from "#/state/worker/gigs/acceptSuggestedGigs";
import { strings } from "#/strings/tableA";
import { notifyFailure } from "#/ui/dialogs/notify";
import { useBusy } from "#/ui/hooks/useBusy";
import { ConfirmedGigsModal } from "./ConfirmedGigsModal";
import { GigNotConfirmedModal } from "./GigNotConfirmedModal";
import { GigsChooser } from "./GigsChooser";
import { type GigNews, SuggestedGigsModal } from "./SuggestedGigsModal";
import { type SuggestedGig, suggestionOf } from "./useMoreGigs";

type Props = {
  /** The screen, as it is reported. */
  scene: "gigDetailsScene" | "reviewScene";
  news: GigNews;
  gig: Shift;
  /** Which days of its set it is about, if not all that the worker holds. */
  days?: readonly Shift[];
  /** In cents per hour. */
  rate?: number | null;
  location?: Location;
  roleName?: string;
  /** From `useMoreGigs`. */
  gigs: SuggestedGig[];
  onEnd: () => void;
  /** None of the gigs that the worker chose could be had. */
  onNothing?: () => void;
};

/**
 * Tells how it went with a gig. If there are more of the kind, the worker can take several at once,
 * and hears which of them they got.
 */
export function SuggestedGigs({
  scene,
  news,
  gig,
  days,
  rate,
  location,
  roleName,
  gigs,
  onEnd,
  onNothing = onEnd,
}: Props) {
  const dispatch = useAppDispatch();
  const { id: userId, firstName } = useWorkerState(({ me }) => me);
  // Runs from "news" to "choosing", then to "taken" if any gig was taken, and to "confirmed" if
  // any was confirmed. Leaving the choosing page before anything was settled leads back to "news".
  const [step, setStep] = useState<"news" | "choosing" | "taken" | "confirmed">("news");
  // The prop only gives the first value. Afterwards the list changes here, when newer offers
  // arrive or gigs are settled, and a later change of the prop has no effect.
  const [suggested, setSuggested] = useState(gigs);
  const [chosen, setChosen] = useState<SuggestedGig[]>([]);
  const [taken, setTaken] = useState<SuggestedGig[]>([]);
  const [confirmed, setConfirmed] = useState<SuggestedGig[]>([]);
  const accepting = useBusy<true>();
  // `createId` is passed, not called, so that React keeps one id for as long as this component is
  // mounted. It ties together the events of display, pressing accept and each accepted offer.
  const [tempId] = useState(createId);
  const reported = { scene, tempId, entryPoint: GIG_CONFIRMED_MODAL_TYPE[news] };

  function choose() {
    setStep("choosing");
    const shiftIds = suggested.map(({ shiftId, rate }) => ({ shiftId, rate }));
    workAnalytics.onSuggestedGigsModalDisplay({ ...reported, shiftIds });
  }

  /** The page may have lain open for an hour, and nobody takes a gig with other hours or pay than they read. */
  async function findNewest() {
    const { role, locationId } = gig;
    const ask = () => dispatch(WorkerActions.getMeSuggestedGigs(role, locationId));
    const answer = await atMost(WARNING_MAY_TAKE_MS, askTwice(ask));
    // Without a successful answer the list is empty, and the function returned below gives every
    // gig back as it was. The terms then count as unchanged and accepting goes on with the offers
    // already known.
    const open = answer && isSuccess(answer) ? rowsOf(answer.response).flatMap(suggestionOf) : [];
    return (one: SuggestedGig) => open.findLast(({ shiftId }) => shiftId === one.shiftId) ?? one;
  }

  // Order matters here: refresh the offers, compare terms, show the new state, and accept only if
  // every chosen gig still has the terms that the worker read.
  async function accept() {
    const newest = await findNewest();
    const open = suggested.map(newest);
    // An offer can be a new one with the same terms.
    const agreed = chosen.filter((one) => termsOf(newest(one)) === termsOf(one)).map(newest);
    // Both lists are stored before the check below, so the page already shows the new hours and
    // pay when the worker is told to look at them.
    setSuggested(open);
    setChosen(agreed);
    // If three gigs are chosen and one now has another rate, `agreed` holds two, and 2 < 3 ends
    // the attempt before any gig is accepted. The two stay ticked; the changed one has to be
    // ticked again.
    if (agreed.length < chosen.length) {
      return notifyFailure(`${strings.this_gig_has_changed} ${strings.look_at_hours_and_pay}`);
    }
    const shiftIds = agreed.map(({ shiftId }) => shiftId);
    workAnalytics.onSuggestedGigsPressAccept({ ...reported, shiftIds });
    const outcome = await dispatch(acceptSuggestedGigs(agreed, userId));
    for (const { shiftId } of outcome.confirmed) {
      const { locationId } = gig;
      const accepted = { scene, gigId: shiftId, locationId, suggestedGigs: true, tempId };
      workAnalytics.onAcceptOffer(accepted);
    }
    // Earlier rounds count too. If the first confirms one gig and fails on another, and the second
    // confirms that one, the last modal lists both.
    const allTaken = [...taken, ...outcome.taken];
    const allConfirmed = [...confirmed, ...outcome.confirmed];
    setTaken(allTaken);
    setConfirmed(allConfirmed);
    // Bad news comes first: if any gig was taken, the confirmed ones are shown after that modal is
    // submitted.
    if (outcome.failed.length === 0) return setStep(allTaken.length > 0 ? "taken" : "confirmed");

    // What failed stays chosen, for another try.
    const settled = [...allTaken, ...allConfirmed].map(({ id }) => id);
    setChosen(outcome.failed);
    // Gigs that are settled leave the list, and so do those that overlap with a confirmed one,
    // since the worker can no longer do both.
    setSuggested(
      open.filter((one) => !settled.includes(one.id) && !overlapWithOtherGigs(one, allConfirmed)),
    );
    if (outcome.error) notifyFailure(outcome.error);
  }

  function stopChoosing() {
    // The chooser passes on close requests even while it is loading. They are ignored then,
    // because the outcome of the running acceptance still has to be shown.
    if (accepting.busy) return;
    setChosen([]);
    // Results of an earlier round must not get lost when the worker gives up on the rest, so
    // closing leads to them before it leads back to the news.
    if (taken.length > 0) setStep("taken");
    else setStep(confirmed.length > 0 ? "confirmed" : "news");
  }

  const isChoosing = step === "choosing";
  const about = { location, roleName, firstName };
  return (
    <>
      <SuggestedGigsModal
        {...about}
        visible={step === "news" || isChoosing}
        news={news}
        gig={gig}
        days={days ?? daysFor(gig, userId)}
        rate={rate}
        suggestedGigs={suggested}
        onSeeGigs={choose}
        onRequestClose={onEnd}
      />
      {isChoosing ? (
        <GigsChooser
          gigs={suggested}
          chosen={chosen}
          onChoose={setChosen}
          isLoading={accepting.busy !== null}
          roleName={roleName}
          locationName={location?.name}
          onAccept={() => accepting.run(true, accept)}
          onRequestClose={stopChoosing}
        />
      ) : null}
      <GigNotConfirmedModal
        visible={step === "taken"}
        gigs={taken}
        areSomeConfirmed={confirmed.length > 0}
        firstName={firstName}
        roleName={roleName}
        locationName={location?.name}
        onSubmit={() => (confirmed.length > 0 ? setStep("confirmed") : onNothing())}
      />
      <ConfirmedGigsModal
        {...about}
        visible={step === "confirmed"}
        gigs={confirmed}
        onRequestClose={onEnd}
      />
    </>
  );
}
