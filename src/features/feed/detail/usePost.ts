import { useRef, useState } from "react";
import { useStore } from "react-redux";
import {
  COMMENT_FETCH_DIRECTION,
  COMMENT_FETCH_LIMIT,
  type CommentFetchDirection,
} from "#/domain/constants/feed";
import type { FeedId } from "#/domain/records/feed";
import {
  type ApiFailureAction,
  type ApiResult,
  isRefusal,
  isSuccess,
  nothingToAsk,
} from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";
import type { WorkerAppState } from "#/state/worker/reducer";
import { strings } from "#/strings/tableB";
import { useBusy } from "#/ui/hooks/useBusy";
import { useLoad } from "#/ui/hooks/useLoad";
import { useRenewal } from "#/ui/hooks/useRenewal";

const { OLD, NEW } = COMMENT_FETCH_DIRECTION;
/** The service gives no more at once. */
const MOST_COMMENTS = 25;

export type PostPage = ReturnType<typeof usePost>;

/** A post, and its comments in pages. It opens at the chosen comment, or else at the oldest. */
export function usePost(postId: string, chosenId = "") {
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();
  const held = useWorkerState(({ feed }) => feed.postById[postId]);
  // A link can name anything, such as "constructor".
  const post = held?.id === postId ? held : undefined;
  const commentById = useWorkerState(({ feed }) => feed.commentById);
  const group = useWorkerState(({ feed }) => feed.groupById[post?.target ?? ""]);
  const hasOlder = useWorkerState(
    ({ feed }) => feed.olderCommentLimitReachedByPostId[postId] === false,
  );
  /** Why the member can't see the post. Another try would not help. */
  const [refusal, setRefusal] = useState<string | null>(null);
  const isOpened = useRef(false);
  const older = useBusy<true>();
  const newer = useBusy<true>();

  function refuse(failure: ApiFailureAction, reason: string) {
    if (isRefusal(failure)) setRefusal(reason);
    return failure;
  }

  /** The post says itself where it belongs. Who opened it may name another group. */
  async function checkRight(target: FeedId): Promise<ApiResult> {
    if (getState().feed.groupById[target]?.readToken) return nothingToAsk;
    const [feedGroup = "", feedName = ""] = target.split(":");
    const details = await dispatch(FeedActions.getFeedDetails(feedGroup, feedName));
    if (!isSuccess(details)) return refuse(details, strings.unauthorized_to_see_post);
    if (!details.response.readToken) setRefusal(strings.unauthorized_to_see_post);
    return details;
  }

  function standingOf(direction: CommentFetchDirection) {
    const { feed } = getState();
    const [offsets, limits] =
      direction === OLD
        ? [feed.olderCommentOffsetByPostId, feed.olderCommentLimitReachedByPostId]
        : [feed.newerCommentOffsetByPostId, feed.newerCommentLimitReachedByPostId];
    return {
      count: feed.postById[postId]?.commentIds?.length ?? 0,
      cursor: offsets[postId] ?? "",
      isEnd: limits[postId] ?? direction === OLD,
    };
  }

  /** Of some pages nothing can be shown, such as one of deleted comments. */
  async function loadPage(direction: CommentFetchDirection): Promise<ApiResult> {
    const before = standingOf(direction);
    const { cursor } = before;
    const page = await dispatch(
      FeedActions.getPostComments(postId, cursor, COMMENT_FETCH_LIMIT, direction),
    );
    const { count, isEnd } = standingOf(direction);
    return isSuccess(page) && count <= before.count && !isEnd ? loadPage(direction) : page;
  }

  const openAt = (commentId: string, limit = COMMENT_FETCH_LIMIT) =>
    dispatch(FeedActions.getPostComments(postId, commentId, limit, OLD, true));

  /** Others write between those on show, and correct and delete theirs. */
  async function readAnew() {
    const ids = getState().feed.postById[postId]?.commentIds ?? [];
    const newest = ids.at(-1);
    const limit = Math.min(ids.length + COMMENT_FETCH_LIMIT, MOST_COMMENTS);
    return newest ? openAt(newest, limit) : nothingToAsk;
  }

  async function load() {
    const found = await dispatch(FeedActions.getFeedPost(postId));
    if (!isSuccess(found)) return refuse(found, strings.post_not_found);
    const right = await checkRight(found.response.target);
    if (!isSuccess(right)) return right;
    const opened = chosenId && !isOpened.current ? await openAt(chosenId) : undefined;
    // The chosen comment may be gone.
    const isKnown = opened && (isSuccess(opened) || !isRefusal(opened));
    const comments = isKnown ? opened : await readAnew();
    if (!isSuccess(comments)) return comments;
    isOpened.current = true;
    return isKnown ? comments : loadPage(NEW);
  }

  const first = useLoad(load);
  useRenewal(first.reload);

  const loadMore = (direction: CommentFetchDirection, { run }: typeof older) => {
    if (!first.isLoading && !standingOf(direction).isEnd) run(true, () => loadPage(direction));
  };

  return {
    ...first,
    refusal,
    post,
    comments: post?.commentIds?.flatMap((id) => commentById[id] ?? []) ?? [],
    canComment: group?.isFollowing !== false,
    hasOlder,
    isLoadingOlder: older.busy !== null,
    isLoadingNewer: newer.busy !== null,
    loadOlder: () => loadMore(OLD, older),
    loadNewer: () => loadMore(NEW, newer),
    /** The member's new comment is the last. Those of others count too. */
    showNewest: () => Promise.all([dispatch(FeedActions.getFeedPost(postId)), readAnew()]),
  };
}
