import { feedAnalytics } from "#/analytics/feedAnalytics";
import { postSerializedKey, receivedAt } from "#/analytics/feedFormats";
import type { FeedPost } from "#/domain/records/feed";

/** What reports say of a member who did something with a post. */
export const interactionWith = (post: FeedPost, userId: number | null) => ({
  foreignId: post.object.id ?? "",
  userIdPoster: post.actor.id,
  userIdInteracting: userId,
  receivedAt: receivedAt(),
  type: post.object.data?.ogData?.type ?? "text",
  happenedInClosedGroup: false,
  postSerializedKey: postSerializedKey(post),
});

/** Text and picture were in sight. */
export function reportImpression(post: FeedPost) {
  const { richText, text } = post.object.data ?? {};
  feedAnalytics.analyticsTrack.feedPostImpression({
    postId: post.postId,
    foreignId: post.foreign_id ?? "",
    postSerializedKey: postSerializedKey(post, richText || text),
  });
}
