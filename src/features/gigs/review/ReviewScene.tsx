/*
 * Runs the review as a small state machine: `step` goes from rating to comment and, if there is
 * somebody to connect with, on to connect. The answer, whether it was sent and the suggested gigs
 * are held here, since the steps come and go while these must last. `useCandidates` decides when
 * the first step can show and whether the last one is needed. Finishing calls `thank`, which fills
 * `moreGigs` and so brings up the closing view; skipping the connect step just goes back.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { getRoleName } from "#/domain/roles/getRoleName";
import { useBackKey } from "#/navigation/useBackKey";
import { useScreen } from "#/navigation/useScreen";
import { askForRating } from "#/shared/session/askForRating";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { activityIndicator } from "#/ui/display/indicators";
import { useAsk } from "#/ui/hooks/useAsk";
import { SuggestedGigs } from "../modals/suggested/SuggestedGigs";
import { type SuggestedGig, useMoreGigs } from "../modals/suggested/useMoreGigs";
import { CommentStep } from "./CommentStep";
import { ConnectStep } from "./ConnectStep";
import { RatingStep } from "./RatingStep";
import { useCandidates } from "./useCandidates";

type Step = "rating" | "comment" | "connect";

const RATING_PROMPT_AFTER_MS = 1000;

/** After a gig the worker says how it was, and may connect with the people there. */
export function ReviewScene() {
  const dispatch = useAppDispatch();
  const { params, goBack } = useScreen("Review");
  const { gig, location } = params;
  const [step, setStep] = useState<Step>("rating");
  // Null until the worker answers. The first answer mounts CommentStep, hidden at first, and it
  // stays mounted through both early steps.
  const [recommends, setRecommends] = useState<boolean | null>(null);
  /** The answer and the comment are on their way, or stored. */
  const [isSent, setIsSent] = useState(false);
  // Undefined until the review is finished. An empty list counts as set, so SuggestedGigs also
  // mounts when there is nothing to suggest.
  const [moreGigs, setMoreGigs] = useState<SuggestedGig[]>();
  const candidates = useCandidates(gig);
  const findMoreGigs = useMoreGigs();
  // One contact or one pro is enough. It is undefined while the candidates load, but no answer can
  // be given before that, so CommentStep mounts with a settled value.
  const canConnect = candidates && (candidates.contact !== null || candidates.pros.length > 0);
  const placeName = location?.name ?? gig.locationName ?? "";

  // Only the comment step has a step to return to. Elsewhere this is undefined and the bar's
  // button falls back to `goBack`, so the connect step doesn't lead back into the comment.
  const returnToRating = step === "comment" ? () => setStep("rating") : undefined;
  useBackKey(returnToRating);

  useEffect(() => KelvoAnalytics.screen("reviewScene"), []);
  // The box for favourites begins as things are.
  useAsk([() => dispatch(WorkerActions.findFavoriteList())]);

  // Only a yes starts a search. After a no the list is `[]` at once, without a call.
  const thank = async () => setMoreGigs(recommends ? await findMoreGigs(gig) : []);

  function end() {
    // Leaves first, and the prompt follows 1000 ms later. The timer has to outlive the scene, so
    // it isn't tied to the cleanup of an effect.
    goBack();
    setTimeout(askForRating, RATING_PROMPT_AFTER_MS);
  }

  // While `isSent` holds, RatingStep gets no `onChoose`: the worker can go back and see the
  // answer, but not change it.
  return (
    <View style={{ flex: 1, backgroundColor: colors.white }}>
      <PresentedNavigationBar
        title={strings.review}
        showBack
        onPressLeft={returnToRating ?? goBack}
      />
      {candidates === undefined ? activityIndicator("large") : null}
      {candidates && step === "rating" ? (
        <RatingStep
          placeName={placeName}
          photoUrl={location?.photoUrl}
          recommends={recommends}
          onChoose={isSent ? undefined : setRecommends}
          onNext={() => setStep("comment")}
        />
      ) : null}
      {/* Stays while the worker goes back, with what they wrote. */}
      {recommends !== null && step !== "connect" ? (
        <CommentStep
          isShown={step === "comment"}
          gig={gig}
          placeName={placeName}
          recommends={recommends}
          isSent={isSent}
          onSend={setIsSent}
          isLast={!canConnect}
          onDone={async () => (canConnect ? setStep("connect") : thank())}
        />
      ) : null}
      {candidates && step === "connect" ? (
        <ConnectStep placeName={placeName} {...candidates} onSkip={goBack} onDone={thank} />
      ) : null}
      {moreGigs ? (
        <SuggestedGigs
          scene="reviewScene"
          news="gigRatedPositively"
          gig={gig}
          rate={gig.acceptedShiftOfferRate}
          location={location}
          roleName={getRoleName(gig)}
          gigs={moreGigs}
          onEnd={end}
        />
      ) : null}
    </View>
  );
}
