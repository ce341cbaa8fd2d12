import { useWorkerState } from "#/state/hooks";

/** Which parts of the feed this member has. */
export function useFeedExperiments() {
  const experiments = useWorkerState(({ me }) => me.experiments);
  return {
    /** Members write posts. */
    feedUGCEnabled: Boolean(experiments.FeedUGC?.feedUGCEnabled),
    /** Texts can name members. */
    feedMentionsEnabled: Boolean(experiments.FeedMentions?.feedMentionsEnabled),
    /** The order of the timeline. */
    feedRankingName: String(experiments.FeedRankingName?.feedRankingName ?? "") || null,
    /** Undefined until there is an answer, which may not name it. */
    homeTabNavBarEnabled:
      experiments.HomeTabNavBar && Boolean(experiments.HomeTabNavBar.homeTabNavBarEnabled),
  };
}
