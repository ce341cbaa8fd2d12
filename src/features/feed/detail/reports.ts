/*
 * Builds the analytics events for writing, editing and deleting on the post page. The functions
 * take the post as it is held, pick out its ids and add a time and a serialized key. For a
 * deletion the key is made from a copy of the post with the deleting member as its actor, so the
 * held post is not changed.
 */
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { postSerializedKey, receivedAt } from "#/analytics/feedFormats";
import type { FeedPost } from "#/domain/records/feed";
import type { User } from "#/domain/records/user";

const { analyticsTrack } = feedAnalytics;

/** The reports on comments write their times without the zone. */
const withoutZone = { withZone: false };

/** The member begins to write. */
export const reportFocus = (post: FeedPost, userId: number) =>
  analyticsTrack.feedPostCommentBarSelected({
    postId: post.id,
    receivedAt: receivedAt(withoutZone),
    postSerializedKey: postSerializedKey(post, undefined, withoutZone),
    foreignId: post.foreign_id,
    userIdInteracting: userId,
    happenedInClosedGroup: false,
  });

/** What somebody writes to others is none of our business, only how much. */
export function reportComment(post: FeedPost, me: User | undefined, text: string, isEdit: boolean) {
  // A post may carry no data, and then both texts are undefined. Rich text goes into the key
  // first, and the plain text takes over when it is missing or empty.
  const { richText, text: plainText } = post.object.data ?? {};
  // Both events take the same fields, so a new comment and an edit differ in the event alone.
  const report = isEdit ? analyticsTrack.feedPostCommentEdited : analyticsTrack.feedPostCommented;
  // Of the comment itself its length goes out: "Thanks" is sent as 6. While the member is unknown,
  // the id and names are undefined.
  report({
    postId: post.id,
    foreignId: post.foreign_id,
    userIdPoster: post.actor.id,
    userIdInteracting: me?.id,
    receivedAt: receivedAt(withoutZone),
    type: "text",
    happenedInClosedGroup: false,
    postSerializedKey: postSerializedKey(post, richText || plainText, withoutZone),
    commentLength: text.length,
    firstName: me?.firstName,
    lastName: me?.lastName,
  });
}

/** Of a deletion the key names who deleted. */
const ownKey = (post: FeedPost, userId: number) =>
  postSerializedKey({ ...post, actor: { id: String(userId) } });

/**
 * The post is the one the comment stood under; the comment's own id is not part of the event.
 */
export const reportDeletedComment = (post: FeedPost, userId: number) =>
  analyticsTrack.feedPostCommentDeleted({
    postId: post.id,
    userIdInteracting: userId,
    receivedAt: receivedAt(),
    postSerializedKey: ownKey(post, userId),
    foreignId: post.foreign_id,
  });

/**
 * Here the deleting member is sent as userIdPoster, and the post is identified through its key.
 */
export const reportDeletedPost = (post: FeedPost, userId: number) =>
  analyticsTrack.feedPostDeleted({
    userIdPoster: userId,
    receivedAt: receivedAt(),
    postSerializedKey: ownKey(post, userId),
  });
