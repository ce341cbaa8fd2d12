/*
 * Joins the likes held in the store with the paging of useFeedPages. A request first makes sure
 * that the post itself is held, then fetches up to 10 likes, and the selector brings them to the
 * caller.
 */
import { useStore } from "react-redux";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";
import { getLikes } from "#/state/social/feed/selectors";
import type { WorkerAppState } from "#/state/worker/reducer";
import { useFeedPages } from "../list/useFeedPages";

const LIKE_LIMIT = 10;

/** The likes of a post, the newest first, page by page. */
export function useLikes(postId: string) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();
  const likes = useWorkerState(({ feed }) => getLikes(feed, postId));

  async function ask(offset: number) {
    const { postById, likeOffsetByPostId } = getState().feed;
    // The likes are kept with their post.
    const post = postId in postById || (await dispatch(FeedActions.getFeedPost(postId)));
    // true means the post was already held. Otherwise this is the answer to fetching it, and a
    // failure goes back to the pager without asking for likes.
    if (post !== true && !isSuccess(post)) return post;
    // Offset 0 starts over without a cursor, even if one is kept from earlier. Any later page goes
    // on from the kept cursor; the offset itself is not sent.
    const cursor = offset > 0 ? likeOffsetByPostId[postId] : undefined;
    return dispatch(FeedActions.getPostLikes(postId, cursor ?? "", LIKE_LIMIT));
  }

  // count is what can be shown, offset is how many ids have come. With 10 ids and none of them
  // showable, count is 0 and offset 10, so a refresh goes on asking until something shows, the end
  // is reached or a request fails.
  const pages = useFeedPages(
    ask,
    (feed) => ({
      count: getLikes(feed, postId).length,
      offset: feed.postById[postId]?.likeIds?.length ?? 0,
      isComplete: feed.likeLimitReachedByPostId[postId] ?? false,
    }),
    postId,
  );
  return { ...pages, likes };
}
