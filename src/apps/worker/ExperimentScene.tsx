/*
 * Finds the home for a signed-in worker while the splash image shows, then navigates there. The
 * worker's record and the experiments are asked for together, and homeOf turns three of the facts
 * into the name of a home. Where the record or the network tab has no answer, the value known from
 * before takes its place.
 */
import {
  EXPERIMENT_IDS,
  EXPERIMENT_OUT_IDS,
  type ExperimentName,
  type ExperimentProperty,
} from "#/domain/constants/experiments";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { storage } from "#/platform/storage/storage";
import { isSuccess } from "#/state/api/call";
import { askAside } from "#/state/askAside";
import { ExperimentActions } from "#/state/experiments";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { getStored } from "#/state/session";
import { WorkerActions } from "#/state/worker/actions";
import { SplashImage } from "../SplashImage";
import { useLeadOn } from "../useLeadOn";

/** The gate to the home of a signed-in worker: it loads what decides which tabs there are. */
export function ExperimentScene() {
  const dispatch = useAppDispatch();
  const { params } = useScreen("Experiment");
  const me = useWorkerState((state) => state.me);
  const user = useWorkerState(ownUser);

  useLeadOn(async () => {
    const { email = "", id: userId = "", isFeedBanned } = user ?? {};
    // A given who replaces the usual pair as a whole: the sign-up experiment below is asked with
    // the userId and no email.
    const find = (name: ExperimentName, out: ExperimentProperty, who: object = { email, userId }) =>
      dispatch(ExperimentActions.getMeExperiment(name, { ...who, out }));
    const ask = (...question: Parameters<typeof find>) => askAside(() => find(...question));

    /** An answer that comes too late for this home counts at the next start. */
    async function findNetworkTab() {
      const { NETWORK_TAB_ENABLED } = EXPERIMENT_OUT_IDS;
      const answer = await find(EXPERIMENT_IDS.NETWORK_TAB, NETWORK_TAB_ENABLED);
      if (isSuccess(answer) && answer.response) {
        // Anything but a literal true counts as no tab. The result is stored as text and not
        // waited for, so a slow write doesn't hold up the home.
        const hasTab = answer.response[NETWORK_TAB_ENABLED] === true;
        void storage.set("hasNetworkTab", String(hasTab));
      }
      return answer;
    }

    // The order matters: the first two answers are taken by position. The others are awaited, but
    // their results aren't read here.
    const [worker, networkTab] = await Promise.all([
      askAside(() => dispatch(WorkerActions.getMeWorker())),
      askAside(findNetworkTab),
      ask(EXPERIMENT_IDS.PRO_DEFAULT_TAB, EXPERIMENT_OUT_IDS.PRO_DEFAULT_TAB),
      ask(EXPERIMENT_IDS.CORVANE_SIGN_UP, EXPERIMENT_OUT_IDS.CORVANE_SIGN_UP_ENABLED, { userId }),
      ask(EXPERIMENT_IDS.FEED, EXPERIMENT_OUT_IDS.FEED_ENABLED),
      ask(EXPERIMENT_IDS.FEED_RANKING_NAME, EXPERIMENT_OUT_IDS.FEED_RANKING_NAME),
      ask(EXPERIMENT_IDS.FEED_MENTIONS, EXPERIMENT_OUT_IDS.FEED_MENTIONS_ENABLED),
      ask(EXPERIMENT_IDS.FEED_MENTIONS_PARSING, EXPERIMENT_OUT_IDS.FEED_MENTIONS_PARSING_ENABLED),
    ]);

    // A bad connection must not take tabs away until the next start: then all is as it was last time.
    const fresh = worker?.entities.user?.[worker.result];
    // A fresh record decides even when it has no worker part, which then counts as not approved.
    // The approval in the store is used only when no fresh record came.
    const isApproved = fresh ? fresh.worker?.approved : me.approved;
    const hasNetworkTab = networkTab
      ? networkTab.networkTabEnabled === true
      : await getStored<boolean>("hasNetworkTab");
    const home = homeOf(Boolean(isFeedBanned), Boolean(isApproved), Boolean(hasNetworkTab));
    // Passes on what this screen was opened with, such as fromSignUp, which the home reads.
    return () => navigate(home, params);
  });

  return <SplashImage app="work" />;
}

/**
 * The ban is looked at first and makes the network tab irrelevant. Not banned, not approved and
 * with the tab gives "HomeWithoutFeedWithoutGigsNetworkTab".
 */
export function homeOf(isFeedBanned: boolean, isApproved: boolean, hasNetworkTab: boolean) {
  if (isFeedBanned) return isApproved ? "HomeDefaultMeTab" : "HomeWithoutFeedWithoutGigs";
  if (isApproved) return hasNetworkTab ? "HomeFeedNetworkTab" : "HomeFeed";
  return hasNetworkTab ? "HomeWithoutFeedWithoutGigsNetworkTab" : "HomeFeedWithoutGigs";
}
