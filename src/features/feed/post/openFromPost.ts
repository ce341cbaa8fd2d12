/*
 * Opens the profile or group that a post points to and reports the visit. Both ways to a profile
 * end in one helper and differ in what they report: a press on the poster names the post, a
 * mention cannot.
 */
import { feedAnalytics } from "#/analytics/feedAnalytics";
import type { FeedDetailContext } from "#/domain/constants/feed";
import type { FeedPost } from "#/domain/records/feed";
import { navigate } from "#/navigation/navigation";

const { feedPostProfilePressed, groupViewed } = feedAnalytics.analyticsTrack;

/**
 * Feed ids are strings but the route takes a number, so "42" becomes 42.
 */
const openProfile = (userId: string) => navigate("KelvoProfile", { userId: Number(userId) });

export function openPoster({ id, object, actor }: FeedPost) {
  feedPostProfilePressed({
    postId: id,
    foreignId: object.id ?? "",
    userIdProfileNavigatedTo: actor.id,
    fromMention: false,
  });
  openProfile(actor.id);
}

export function openMentioned(userId: string) {
  feedPostProfilePressed({ foreignId: "", userIdProfileNavigatedTo: userId, fromMention: true });
  openProfile(userId);
}

/** The two halves of the group's feed id. */
export function groupOf({ target }: Pick<FeedPost, "target">) {
  // "team:42" gives "team" and "42". Without a colon the name stays empty.
  const [feedGroup = "", feedName = ""] = target.split(":");
  return { feedGroup, feedName };
}

export function openGroupOf(post: Pick<FeedPost, "target" | "feed">, context?: FeedDetailContext) {
  const group = groupOf(post);
  navigate("FeedDetail", { ...group, context });
  groupViewed({ id: post.feed?.id ?? null, ...group, viewedFrom: "timeline" });
}
