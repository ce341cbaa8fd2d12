/*
 * Reads and writes the comments of feed posts and keeps their order and page cursors in the feed
 * state. A post has one cursor for older and one for newer comments, each the id of a loaded
 * comment. The next page begins with its cursor again, so a page that begins otherwise shows that
 * the cursor comment is gone, and a neighbour takes its place. Page and new-comment answers for a
 * post that isn't held are dropped.
 */
import type { ActionReducerMapBuilder } from "@reduxjs/toolkit";
import {
  COMMENT_FETCH_DIRECTION,
  type CommentFetchDirection,
  FEED_GROUPS,
  STREAM_CHARACTER_LIMIT,
  STREAM_REACTION_KIND,
} from "#/domain/constants/feed";
import { isCommentShown } from "#/domain/feed/shown";
import type { FeedComment, FeedMention } from "#/domain/records/feed";
import { at } from "#/domain/time/instant";
import type { FeedState } from "./FeedState";
import { feedRequest } from "./feedRequest";
import { union, without } from "./ids";
import { addOwnReaction, removeOwnReaction } from "./ownReactions";

const { OLD, NEW } = COMMENT_FETCH_DIRECTION;

export const CommentActions = {
  /**
   * A page begins with the cursor comment. Older comments come newest first, newer ones oldest
   * first. An initial page of older ones opens the post at the cursor comment.
   */
  getPostComments: feedRequest(
    "GET_COMMENTS",
    (
      postId: string,
      cursor: string,
      limit: number,
      direction: CommentFetchDirection,
      isInitialFetch: boolean = false,
    ) => ({
      // Both bounds include the cursor itself. The reducer relies on that: an exclusive bound
      // would make every cursor look deleted.
      read: (service) =>
        service.readReactions<FeedComment>({
          activity_id: postId,
          kind: STREAM_REACTION_KIND.COMMENT,
          limit,
          [direction === OLD ? "id_lte" : "id_gte"]: cursor,
        }),
      payload: { postId, cursor, direction, isOpening: isInitialFetch && direction === OLD },
    }),
  ),

  /** Without changing what is on show. The newest come first, or with `id_gte` those from there on. */
  findComments: feedRequest(
    "FIND_COMMENTS",
    (conditions: { activity_id: string; id_gte?: string; limit: number }) => ({
      read: (service) =>
        service.readReactions<FeedComment>({ kind: STREAM_REACTION_KIND.COMMENT, ...conditions }),
    }),
  ),

  addPostComment: feedRequest(
    "ADD_COMMENT",
    (
      postId: string,
      text: string,
      activeUserId: number,
      richText: string,
      mentions: FeedMention[],
    ) => ({
      change: async (service, user): Promise<FeedComment> => {
        // Checked before the service is called, so an overlong comment is never sent.
        refuseOverlong(text);
        const comment = await service.addReaction<FeedComment>(
          STREAM_REACTION_KIND.COMMENT,
          postId,
          `${FEED_GROUPS.USER_COMMENT}:${activeUserId}`,
          { activity_id: postId, text, richText, activeUserId, mentions },
        );
        // A `user` in the answer wins; the signed-in one fills in when the answer has none.
        return { user, ...comment };
      },
    }),
  ),

  updatePostComment: feedRequest(
    "UPDATE_COMMENT",
    (commentId: string, text: string, richText: string, mentions: FeedMention[]) => ({
      change: (service) => {
        refuseOverlong(text);
        return service.updateReaction<FeedComment>(commentId, {
          reaction_id: commentId,
          text,
          richText,
          mentions,
        });
      },
    }),
  ),

  removePostComment: feedRequest("DELETE_COMMENT", (commentId: string, postId: string) => ({
    change: (service) => service.deleteReaction(commentId),
    payload: { commentId, postId },
  })),
};

function refuseOverlong(text: string) {
  // Counts UTF-16 units, so one emoji can use up several. A text of exactly the limit passes.
  if (text.length <= STREAM_CHARACTER_LIMIT) return;
  throw new Error(`Comment text cannot exceed ${STREAM_CHARACTER_LIMIT} characters`);
}

export function onComments(on: ActionReducerMapBuilder<FeedState>) {
  on.addCase(CommentActions.getPostComments.success, (feed, { response, payload }) => {
    const { postId, cursor, direction, isOpening } = payload;
    const post = feed.postById[postId];
    if (!post) return;
    const { results = [], next } = response;
    const first = results[0]?.id;
    const last = results.at(-1)?.id;

    if (isOpening) {
      // Opening starts over in both directions. The page comes newest first: with d, c, b the
      // newer cursor becomes d and, further down, the older one b.
      post.commentIds = [];
      restartPaging(feed, postId);
      if (first) feed.newerCommentOffsetByPostId[postId] = first;
    } else if (cursor && first !== cursor) {
      // The page is not stored; only the cursor moves. Holding a, b, c and asking from c, an
      // answer of d, e drops c and sets the cursor to b. The next page then brings b, d, e.
      return replaceCursor(feed, payload);
    }

    const { offsets, limits } = pagingOf(feed, direction);
    if (last) offsets[postId] = last;
    const bringsMore = isOpening || last !== cursor;
    // The end is reached if the page is empty, if the service names no next page, or if only the
    // cursor came back. An opening page may consist of just its cursor without being the end.
    limits[postId] = !last || !next || !bringsMore;

    // Hidden comments are dropped after the cursor has moved, so a page full of them doesn't stop
    // the paging.
    const shown = results.filter(isCommentShown);
    // Stored before the sort below, which looks up each date by id.
    for (const comment of shown) feed.commentById[comment.id] = comment;
    // One's own may have been added before those in between were loaded.
    post.commentIds = union(
      post.commentIds,
      shown.map(({ id }) => id),
    ).sort((one, other) => writtenAt(feed, one) - writtenAt(feed, other));
  })
    .addCase(CommentActions.addPostComment.success, (feed, { response: comment }) => {
      const post = feed.postById[comment.activity_id];
      if (!post) return;
      feed.commentById[comment.id] = comment;
      post.commentIds = union(post.commentIds, [comment.id]);
      addOwnReaction(post, "comment", comment);
    })
    .addCase(CommentActions.updatePostComment.success, (feed, { response: comment }) => {
      // Fields that the answer lacks, such as the `user` added on creation, are kept from the held
      // comment.
      feed.commentById[comment.id] = { ...feed.commentById[comment.id], ...comment };
    })
    .addCase(CommentActions.removePostComment.success, (feed, { payload }) => {
      const { commentId, postId } = payload;
      delete feed.commentById[commentId];
      const post = feed.postById[postId];
      if (!post) return;
      // Must run before the id leaves `commentIds`, as the neighbour is found from its place
      // there. If both cursors are this comment, the second round no longer finds it and takes the
      // newest one left.
      for (const direction of [OLD, NEW]) {
        if (pagingOf(feed, direction).offsets[postId] !== commentId) continue;
        replaceCursor(feed, { postId, cursor: commentId, direction });
      }
      post.commentIds = without(post.commentIds, commentId);
      removeOwnReaction(post, "comment", commentId);
    });
}

const writtenAt = ({ commentById }: FeedState, id: string) => at(commentById[id]?.created_at);

type Paging = { postId: string; cursor: string; direction: CommentFetchDirection };

/**
 * Hands out the tables of the draft itself, so writing to them changes the feed.
 */
const pagingOf = (feed: FeedState, direction: CommentFetchDirection) =>
  direction === OLD
    ? { offsets: feed.olderCommentOffsetByPostId, limits: feed.olderCommentLimitReachedByPostId }
    : { offsets: feed.newerCommentOffsetByPostId, limits: feed.newerCommentLimitReachedByPostId };

function restartPaging(feed: FeedState, postId: string) {
  for (const { offsets, limits } of [pagingOf(feed, OLD), pagingOf(feed, NEW)]) {
    delete offsets[postId];
    delete limits[postId];
  }
}

/** The cursor comment was deleted. The next page begins with its neighbour. */
function replaceCursor(feed: FeedState, { postId, cursor, direction }: Paging) {
  const post = feed.postById[postId];
  if (!post) return;
  const place = (post.commentIds ?? []).indexOf(cursor);
  const rest = without(post.commentIds, cursor);
  // For older pages the oldest one left is next. For newer pages it is the one just before: a, b,
  // c without c has place 2 and gives b. If nothing stood before it, or it wasn't in the list, the
  // newest one left is used.
  const neighbour = direction === OLD ? rest[0] : (rest[place - 1] ?? rest.at(-1));
  post.commentIds = rest;
  if (neighbour) pagingOf(feed, direction).offsets[postId] = neighbour;
  else restartPaging(feed, postId);
}
