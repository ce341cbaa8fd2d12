/*
 * Requests posts for the timeline, for groups and singly, and keeps them in the slice. Records are
 * held once in `postById`, while the timeline and each group have their own list of ids, offset
 * and end flag. `hold` writes each record and also files the member's own likes in `likeById`.
 * Reads go through `feedRequest`, while adding, deleting and reporting go through `SharedApi`.
 */
import type { ActionReducerMapBuilder } from "@reduxjs/toolkit";
import { ERROR_MESSAGES, FEED_GROUPS } from "#/domain/constants/feed";
import { isPostShown } from "#/domain/feed/shown";
import type {
  FeedAbuseReport,
  FeedId,
  FeedMention,
  FeedPhoto,
  FeedPost,
} from "#/domain/records/feed";
import type { FeedService } from "#/platform/network/feed";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { SharedApi } from "../../api/SharedApi";
import type { FeedState, HeldPost } from "./FeedState";
import { feedRequest } from "./feedRequest";
import { union } from "./ids";

/** Without a feed id it is a page of the timeline. */
type PostsPage = { feedId?: FeedId; limit: number; offset: number };

export type GroupPage = {
  /** The read token of the group. */
  authToken: string;
  feedGroup: string;
  feedName: string;
  userId: number;
  limit: number;
  offset?: number;
};

export type NewPost = {
  feedGroup: string;
  feedName: string;
  text: string;
  richText: string;
  url?: string;
  images: FeedPhoto[];
  hideLinkPreview?: boolean;
  mentions: Pick<FeedMention, "id">[];
};

export type DeletedPost = {
  feedGroup: string;
  feedName: string;
  postId: string;
  postForeignId: string;
  userId: number;
};

/**
 * Takes the page first and gives back the `read` function that `feedRequest` expects. Both group
 * requests share it and differ in their action type, which decides whether `onPosts` stores the
 * answer.
 */
const readGroup =
  ({ authToken, feedGroup, feedName, userId, limit, offset = 0 }: GroupPage) =>
  (service: FeedService) =>
    service.readFeed<FeedPost>(
      feedGroup,
      feedName,
      // The token is not the member's, so the service needs to hear whose reactions are their own.
      { limit, offset, user_id: String(userId) },
      authToken,
    );

export const PostActions = {
  /** `ranking` names the order of the posts; without it the newest come first. */
  getStreamFeed: feedRequest(
    "GET_POSTS",
    (userId: number, limit: number, offset: number = 0, ranking: string | null = null) => ({
      read: (service) =>
        service.readFeed<FeedPost>(FEED_GROUPS.TIMELINE, String(userId), {
          limit,
          offset,
          ranking: ranking ?? undefined,
        }),
      payload: { limit, offset } as PostsPage,
    }),
  ),

  getGroupPosts: feedRequest("GET_POSTS", (page: GroupPage) => ({
    read: readGroup(page),
    payload: {
      feedId: `${page.feedGroup}:${page.feedName}`,
      limit: page.limit,
      offset: page.offset ?? 0,
    } as PostsPage,
  })),

  /** Without changing what is on show. */
  findGroupPosts: feedRequest("FIND_GROUP_POSTS", (page: GroupPage) => ({
    read: readGroup(page),
  })),

  getFeedPost: feedRequest("GET_POST", (postId: string) => ({
    read: async (service) => {
      const { results = [] } = await service.readActivities<FeedPost>([postId]);
      // Looks for the id instead of taking the first result, so an answer about another post
      // counts as not found.
      const post = results.find(({ id }) => id === postId);
      if (!post || !isPostShown(post) || post.object.error) {
        // `callFeed` catches this and turns it into a failure. It doesn't say `isMemberRefused`,
        // so there is no second attempt.
        throw { statusCode: 404, message: ERROR_MESSAGES.NOT_FOUND };
      }
      return post;
    },
    payload: { postId },
  })),

  addFeedPost: SharedApi.post(
    "ADD_POST",
    ({ feedGroup, feedName, images, hideLinkPreview = false, ...post }: NewPost) => ({
      endpoint: path`feeds/${feedGroup}/${feedName}/activities/posts`,
      body: { ...post, attachments: { images, hideLinkPreview } },
    }),
  ),

  deleteFeedPost: SharedApi.del(
    "DELETE_POST",
    ({ feedGroup, feedName, postId, postForeignId, userId }: DeletedPost) => ({
      endpoint: path`feeds/${feedGroup}/${feedName}/activities/posts/${postForeignId}`,
      body: { userId },
      payload: { postId },
    }),
  ),

  reportFeedAbuse: SharedApi.post(
    "REPORT_FEED_ABUSE",
    (report: FeedAbuseReport): Call => ({ endpoint: "feeds/reports", body: report }),
  ),
};

/** A further page that comes after a refresh is dropped: it would leave a gap. So it is with all lists. */
export function onPosts(on: ActionReducerMapBuilder<FeedState>) {
  // Group pages arrive here too, because `getGroupPosts` has the same type, "GET_POSTS". Only
  // `feedId` in the payload tells them from the timeline.
  on.addCase(PostActions.getStreamFeed.success, (feed, { response, payload }) => {
    const { feedId, limit, offset } = payload;
    const end = feedId ? feed.postOffsetByFeedId[feedId] : feed.postOffset;
    // With pages of 10, two pages put the end at 20. If a refresh sets it back to 10, a late page
    // for offset 20 no longer fits and is dropped.
    if (offset > 0 && offset !== end) return;
    const { results = [] } = response;
    const shown = results.filter(isPostShown);
    for (const post of shown) {
      // A page replaces the held record, so the ids of loaded comments are carried over by hand.
      // Other fields that only the slice adds, such as `likeIds`, are not.
      hold(feed, post, { commentIds: feed.postById[post.id]?.commentIds });
    }
    const ids = shown.map(({ id }) => id);
    const listWith = (held?: string[]) => union(offset > 0 ? held : [], ids);
    // Older posts may follow a page of which nothing can be shown.
    const isEnd = results.length === 0;
    if (feedId) {
      feed.postIdsByFeedId[feedId] = listWith(feed.postIdsByFeedId[feedId]);
      // Moves by the number asked for, not the number shown. If 10 were asked for and 7 can be
      // shown, the next page still starts at 10; starting at 7 would read some posts twice.
      feed.postOffsetByFeedId[feedId] = offset + limit;
      feed.allPostsFetchedByFeedId[feedId] = isEnd;
    } else {
      feed.postAllIds = listWith(feed.postAllIds);
      feed.postOffset = offset + limit;
      feed.allPostsFetched = isEnd;
    }
  })
    .addCase(PostActions.getFeedPost.success, (feed, { response: post }) => {
      // Passes the whole held record, so `likeIds` and `commentIds` both outlast the reading of a
      // single post.
      hold(feed, post, feed.postById[post.id]);
    })
    .addCase(PostActions.getFeedPost.failure, (feed, { error, payload }) => {
      // Only a post that is surely gone is removed. After any other failure, such as a lost
      // connection, the held one stays on show.
      if (error === ERROR_MESSAGES.NOT_FOUND) delete feed.postById[payload?.postId ?? ""];
    })
    .addCase(PostActions.deleteFeedPost.success, (feed, { payload }) => {
      // The id stays in the lists. The selectors skip ids without a record, so the post disappears
      // everywhere at once.
      delete feed.postById[payload.postId];
    });
}

function hold(feed: FeedState, post: FeedPost, kept?: Partial<HeldPost>) {
  const ownLikes = post.own_reactions?.like ?? [];
  for (const like of ownLikes) feed.likeById[like.id] = like;
  // `ownLikeIds` comes last, so it follows the fresh answer even when `kept` has an older list. An
  // answer without own likes empties it.
  feed.postById[post.id] = { ...kept, ...post, ownLikeIds: ownLikes.map(({ id }) => id) };
}
