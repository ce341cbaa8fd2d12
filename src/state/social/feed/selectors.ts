import { createSelector } from "@reduxjs/toolkit";
import type { FeedId } from "#/domain/records/feed";
import type { FeedState } from "./FeedState";

/** The lists of the feed. They stay the same objects until one of their records changes. */

/** The records of these ids. Those of deleted ones are gone. */
const pick = <Item>(byId: Record<string, Item>, ids: readonly string[] = []) =>
  ids.flatMap((id) => byId[id] ?? []);

/** The timeline. */
export const getPosts = createSelector(
  [({ postById }: FeedState) => postById, ({ postAllIds }: FeedState) => postAllIds],
  pick,
);

export const getGroupPosts = createSelector(
  [
    ({ postById }: FeedState) => postById,
    ({ postIdsByFeedId }: FeedState, feedId: FeedId) => postIdsByFeedId[feedId],
  ],
  pick,
);

export const getMyGroups = createSelector(
  [({ groupById }: FeedState) => groupById, ({ myGroupIds }: FeedState) => myGroupIds],
  pick,
);

export const getRecommendedGroups = createSelector(
  [
    ({ groupById }: FeedState) => groupById,
    ({ recommendedGroupIds }: FeedState) => recommendedGroupIds,
  ],
  pick,
);

export const getNotifications = createSelector(
  [
    (feed: FeedState) => feed.notificationActivityGroupById,
    (feed: FeedState) => feed.allNotificationActivityGroupIds,
  ],
  pick,
);

/** Who takes part in the talk below a post, each once. */
export const getPosterAndCommenterIds = createSelector(
  [
    ({ postById }: FeedState, postId: string) => postById[postId]?.actor.id,
    ({ commentById }: FeedState) => commentById,
    (_feed: FeedState, postId: string) => postId,
  ],
  (poster, commentById, postId) => {
    const comments = Object.values(commentById).filter(({ activity_id }) => activity_id === postId);
    const ids = [poster, ...comments.map(({ user_id }) => user_id)];
    return [...new Set(ids.flatMap((id) => id || []))].sort();
  },
);

/** The likes of a post. Each member is there once, whatever the service has. */
export const getLikes = createSelector(
  [
    ({ likeById }: FeedState) => likeById,
    ({ postById }: FeedState, postId: string) => postById[postId]?.likeIds,
  ],
  (likeById, ids) => {
    const likes = pick(likeById, ids);
    return likes.filter(
      ({ user_id }, i) => likes.findIndex((like) => like.user_id === user_id) === i,
    );
  },
);
