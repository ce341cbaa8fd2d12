import { useStore } from "react-redux";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { isSuccess } from "#/state/api/call";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import type { HeldPost } from "#/state/social/feed/FeedState";
import { FeedActions } from "#/state/social/feed/feed";
import type { WorkerAppState } from "#/state/worker/reducer";
import { interactionWith } from "./reports";

/** Who presses several times within it means it once. */
const BURST_MS = 250;

/**
 * By post, since a list uses the same row again for another one. What the member wants is in the store
 * until the service has it, so each screen shows it at once.
 */
const timers = new Map<string, ReturnType<typeof setTimeout>>();
const underWay = new Set<string>();

export function useLike(post: HeldPost) {
  const { id } = post;
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();
  const wish = useWorkerState(({ feed }) => feed.likeWishByPostId[id]);
  const isLiked = wish ?? Boolean(post.ownLikeIds?.length);

  /** One request at a time: an unlike needs the id of the like. */
  async function settle() {
    if (underWay.has(id)) return;
    underWay.add(id);
    while (await sendNext()) {}
    underWay.delete(id);
    dispatch(FeedActions.wishLike(id, undefined));
  }

  /** Returns whether something was done, after which the member may want something else. */
  async function sendNext() {
    const { feed, me } = getState();
    const wanted = feed.likeWishByPostId[id];
    const held = feed.postById[id];
    const [likeId] = held?.ownLikeIds ?? [];
    if (!held || !me.id || wanted === undefined || wanted === Boolean(likeId)) return false;
    const request = likeId
      ? FeedActions.removePostLike(likeId, id)
      : FeedActions.addPostLike(id, me.id);
    const isAsWanted = whether(
      FeedActions.getFeedPost(id),
      ({ own_reactions }) => Boolean(own_reactions?.like?.length) === wanted,
    );
    // After a refusal the button shows again what the store says.
    if (!isSuccess(await dispatch(carryOut(request, isAsWanted, `like of ${id}`)))) return false;
    const { feedPostLiked, feedPostUnLiked } = feedAnalytics.analyticsTrack;
    const report = wanted ? feedPostLiked : feedPostUnLiked;
    report({ postId: id, ...interactionWith(held, me.id) });
    return true;
  }

  return {
    isLiked,
    toggle() {
      if (!timers.has(id)) dispatch(FeedActions.wishLike(id, !isLiked));
      clearTimeout(timers.get(id));
      timers.set(
        id,
        setTimeout(() => {
          timers.delete(id);
          settle();
        }, BURST_MS),
      );
    },
  };
}
