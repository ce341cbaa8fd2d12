import { useStore } from "react-redux";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";
import { getLikes } from "#/state/social/feed/selectors";
import type { WorkerAppState } from "#/state/worker/reducer";
import { useBusy } from "#/ui/hooks/useBusy";
import { useLoad } from "#/ui/hooks/useLoad";

const LIKE_LIMIT = 10;

/** The likes of a post, the newest first, page by page. */
export function useLikes(postId: string) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();
  const likes = useWorkerState(({ feed }) => getLikes(feed, postId));
  const more = useBusy<true>();
  const load = (cursor: string) => dispatch(FeedActions.getPostLikes(postId, cursor, LIKE_LIMIT));

  const first = useLoad(async () => {
    // The likes are kept with their post.
    const isKnown = postId in getState().feed.postById;
    const post = isKnown || (await dispatch(FeedActions.getFeedPost(postId)));
    return post === true || isSuccess(post) ? load("") : post;
  }, postId);

  return {
    ...first,
    likes,
    isLoadingMore: more.busy !== null,
    loadMore() {
      const { likeOffsetByPostId, likeLimitReachedByPostId } = getState().feed;
      const cursor = likeOffsetByPostId[postId];
      if (!cursor || likeLimitReachedByPostId[postId] || first.isLoading) return;
      more.run(true, () => load(cursor));
    },
  };
}
