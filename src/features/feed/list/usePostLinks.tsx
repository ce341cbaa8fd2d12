/*
 * Wraps the opening of links so that a tap on a link in a post is also tracked. The caller passes
 * openLink to its list and must render sheet as well, which comes from useFeedLinks.
 */
import { useCallback } from "react";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import type { FeedPost } from "#/domain/records/feed";
import { useWorkerState } from "#/state/hooks";
import { interactionWith } from "../post/reports";
import { useFeedLinks } from "../useFeedLinks";

/** Opens the links of the posts in a list. */
export function usePostLinks() {
  const { open, sheet } = useFeedLinks();
  const userId = useWorkerState(({ me }) => me.id);
  const openLink = useCallback(
    (url: string, post: FeedPost) => {
      // Only a link that open accepts is counted; on a falsy answer nothing is tracked.
      if (!open(url, post.id)) return;
      feedAnalytics.analyticsTrack.feedPostContentClicked({
        id: post.id,
        ...interactionWith(post, userId),
      });
    },
    [open, userId],
  );
  return { openLink, sheet };
}
