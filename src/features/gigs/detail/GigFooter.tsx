/*
 * Works out the worker's current step from the gig, the offer and the clock, and draws the button
 * for it, or nothing. Confirming and cancelling both go through submit, which keeps the action
 * busy while the request runs and then reports the outcome. Accepting is left to AcceptGig, which
 * shares the same busy and run and hands its outcome back as news. That news opens the
 * suggestions, whose end leaves the screen and whose absence clears the news again.
 */
import { useState } from "react";
import { workAnalytics } from "#/analytics/workAnalytics";
import type { Location } from "#/domain/records/organization";
import type { Shift, ShiftOffer } from "#/domain/records/shift";
import { canUnaccept } from "#/domain/shifts/actions";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { openNext } from "#/ui/dialogs/dialogs";
import { useBusy } from "#/ui/hooks/useBusy";
import { useByClock } from "#/ui/hooks/useNow";
import { CancelGig } from "../cancel/CancelGig";
import { useGigDeeds } from "../deeds/useGigDeeds";
import { SuggestedGigs } from "../modals/suggested/SuggestedGigs";
import { tellFailureOf, tellOfGig } from "../modals/tellOfGig";
import { AcceptGig, type AcceptNews } from "./AcceptGig";
import { type GigAction, getGigAction } from "./getGigAction";
import { KelvoActionView } from "./KelvoActionView";
import { useRequiredTools } from "./useRequiredTools";

type Props = {
  gig: Shift;
  /** The worker's own. */
  offer?: ShiftOffer;
  location?: Location;
  roleName?: string;
  /** Opened from a chat, where nothing is cancelled. */
  isReadOnly?: boolean;
};

/** The one thing that the worker can do with the gig now, and what comes of it. */
export function GigFooter({ gig, offer, location, roleName, isReadOnly = false }: Props) {
  const { goBack, isOnTop } = useScreen("GigDetail");
  const { id: userId, w9Verified } = useWorkerState(({ me }) => me);
  // The 0 only fills the number parameter while there is no id. The guard before the rendering
  // draws nothing in that case, so the action found with it never shows.
  const next = useByClock((now) => getGigAction(gig, offer, userId ?? 0, now));
  const deeds = useGigDeeds(gig);
  const findTools = useRequiredTools(gig.role);
  const { busy, run } = useBusy<GigAction>();
  const [news, setNews] = useState<AcceptNews | null>(null);
  const about = { gig, location, roleName };

  /** Sends it and tells how it went. Afterwards the worker goes back to where they came from. */
  const submit = (
    action: GigAction,
    send: () => Promise<ApiResult | null>,
    [title, subTitle]: [string, string],
  ) =>
    run(action, async () => {
      // A null outcome ends the run silently, with no message and no going back.
      const outcome = await send();
      if (!outcome) return;
      // Elsewhere the worker may be looking at another gig.
      const isHere = isOnTop();
      const which = { ...about, days: [gig] };
      // A failure is told whichever screen is on top, and the footer stays where it is, so the
      // button can be pressed again.
      if (!isSuccess(outcome)) {
        tellFailureOf(which, outcome);
      } else if (isHere) {
        // Going back waits for the dialog to close, so the message is read over the gig that it
        // belongs to. In the other branch the message names the gig itself and nothing has to
        // wait.
        openNext({ title, subTitle, negativeText: strings.close }, { onClosed: goBack });
      } else {
        tellOfGig({ ...which, title, text: subTitle });
        goBack();
      }
    });

  function confirm() {
    // Both reports go out before the request, so they count the press and not its success.
    workAnalytics.gigDetailsOnSubmit("CONFIRM", gig);
    workAnalytics.gigDetailsOnConfirmGig(gig.id);
    submit("confirm", deeds.confirm, [strings.great, strings.thanks_for_confirming]);
  }

  function cancel(reason?: number, notes?: string) {
    workAnalytics.gigDetailsOnSubmit("CANCEL BOOKING", gig);
    // The annotation is needed: without it the array would be inferred as string[], which submit
    // doesn't take for its pair of texts.
    const done: [string, string] = [strings.confirmed, strings.you_have_canceled_this_gig];
    submit("cancel", () => deeds.unaccept(reason, notes), done);
  }

  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!w9Verified || !userId) return null;
  // What is under way stays on the button, although the gig may have changed already.
  const action = busy ?? next;
  const button = { gig, isLoading: busy !== null || deeds.busy !== null };
  // CancelGig stays mounted as long as the gig can be given up, even when its child draws no
  // button because another action comes first.
  return (
    <>
      {action === "accept" && offer ? (
        <AcceptGig {...about} {...{ offer, findTools, busy, run }} onNews={setNews} />
      ) : null}
      {action === "confirm" ? (
        <KelvoActionView {...button} type="info" title={strings.confirm} onPress={confirm} />
      ) : null}
      {/* A reminder makes way for CONFIRM, but takes no question away that is open. */}
      {(action === "cancel" || canUnaccept(gig, userId)) && !isReadOnly ? (
        <CancelGig {...about} place="screen" onCancel={cancel}>
          {(ask, isAsking) =>
            action === "cancel" ? (
              <KelvoActionView
                {...button}
                title={strings.cancel_gig}
                isLoading={button.isLoading || isAsking}
                onPress={ask}
              />
            ) : null
          }
        </CancelGig>
      ) : null}
      {action === "review" ? (
        <KelvoActionView
          {...button}
          title={strings.complete_review}
          onPress={() => navigate("Review", { gig, location })}
        />
      ) : null}
      {news ? (
        <SuggestedGigs
          {...about}
          {...news}
          scene="gigDetailsScene"
          rate={offer?.rate}
          onEnd={goBack}
          onNothing={() => setNews(null)}
        />
      ) : null}
    </>
  );
}
