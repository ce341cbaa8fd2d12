/*
 * Reads, adds and removes the likes of posts. Records are kept in `likeById`, while a post has the
 * ids of its loaded likes in `likeIds` and of the member's own in `ownLikeIds`. Adding or removing
 * a like updates both lists along with the post's own reactions and count. Wishes are kept apart
 * in `likeWishByPostId`, which the answers handled here leave alone.
 */
import { type ActionReducerMapBuilder, createAction } from "@reduxjs/toolkit";
import { FEED_GROUPS, STREAM_REACTION_KIND } from "#/domain/constants/feed";
import type { FeedLike } from "#/domain/records/feed";
import type { FeedState } from "./FeedState";
import { feedRequest } from "./feedRequest";
import { union, without } from "./ids";
import { addOwnReaction, removeOwnReaction } from "./ownReactions";

export const LikeActions = {
  /** The likes before the cursor; the newest with an empty one. */
  getPostLikes: feedRequest("GET_LIKES", (postId: string, cursor: string, limit: number) => ({
    read: (service) =>
      service.readReactions<FeedLike>({
        activity_id: postId,
        kind: STREAM_REACTION_KIND.LIKE,
        limit,
        id_lt: cursor,
      }),
    payload: { postId, cursor },
  })),

  /** What the member wants, until it is so. Undefined when there is nothing left to do. */
  wishLike: createAction("WISH_LIKE", (postId: string, isLiked: boolean | undefined) => ({
    payload: { postId, isLiked },
  })),

  addPostLike: feedRequest("ADD_LIKE", (postId: string, activeUserId: number) => ({
    // `user` comes first in the record, so a user in the service's answer takes precedence over
    // the one filled in here.
    change: async (service, user): Promise<FeedLike> => ({
      user,
      ...(await service.addReaction<FeedLike>(
        STREAM_REACTION_KIND.LIKE,
        postId,
        `${FEED_GROUPS.USER_LIKE}:${activeUserId}`,
      )),
    }),
  })),

  removePostLike: feedRequest("DELETE_LIKE", (likeId: string, postId: string) => ({
    change: (service) => service.deleteReaction(likeId),
    payload: { likeId, postId },
  })),
};

export function onLikes(on: ActionReducerMapBuilder<FeedState>) {
  on.addCase(LikeActions.getPostLikes.success, (feed, { response, payload }) => {
    const { postId, cursor } = payload;
    // The cursor is the id of the last like read. If a refresh has moved the end from like A to
    // like B, a late page asked for with A is dropped.
    if (cursor && cursor !== feed.likeOffsetByPostId[postId]) return;
    const { results = [], next } = response;
    const last = results.at(-1);
    feed.likeLimitReachedByPostId[postId] = !last || !next;
    const post = feed.postById[postId];
    // An empty page, or one for a post that isn't held, changes nothing beyond the flag above; the
    // cursor stays where it was.
    if (!post || !last) return;
    feed.likeOffsetByPostId[postId] = last.id;
    for (const like of results) feed.likeById[like.id] = like;
    const ids = results.map(({ id }) => id);
    // Without a cursor the list starts afresh, so likes taken back since the last reading
    // disappear from it.
    post.likeIds = union(cursor ? post.likeIds : [], ids);
  })
    .addCase(LikeActions.wishLike, (feed, { payload: { postId, isLiked } }) => {
      if (isLiked === undefined) delete feed.likeWishByPostId[postId];
      else feed.likeWishByPostId[postId] = isLiked;
    })
    .addCase(LikeActions.addPostLike.success, (feed, { response: like }) => {
      // This request has no payload, so the answer itself has to name the post.
      const post = feed.postById[like.activity_id];
      if (!post) return;
      feed.likeById[like.id] = like;
      post.likeIds = union(post.likeIds, [like.id]);
      post.ownLikeIds = union(post.ownLikeIds, [like.id]);
      addOwnReaction(post, "like", like);
    })
    .addCase(LikeActions.removePostLike.success, (feed, { payload: { likeId, postId } }) => {
      // Comes before the check for the post, so the record goes even if the post is no longer
      // held.
      delete feed.likeById[likeId];
      const post = feed.postById[postId];
      if (!post) return;
      post.likeIds = without(post.likeIds, likeId);
      post.ownLikeIds = without(post.ownLikeIds, likeId);
      removeOwnReaction(post, "like", likeId);
    });
}
