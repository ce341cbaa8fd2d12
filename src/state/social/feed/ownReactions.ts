/*
 * Keeps a post's reaction count and the member's own reactions in step, for likes and comments
 * alike. Both functions change the given post and take a missing count as 0.
 */
import type { FeedComment, FeedLike } from "#/domain/records/feed";
import type { HeldPost } from "./FeedState";

/** Counts a reaction that the member just added. */
export function addOwnReaction(
  post: HeldPost,
  kind: "like" | "comment",
  reaction: FeedLike | FeedComment,
) {
  const counts = post.reaction_counts ?? {};
  const own = post.own_reactions ?? {};
  post.reaction_counts = { ...counts, [kind]: (counts[kind] ?? 0) + 1 };
  post.own_reactions = { ...own, [kind]: [...(own[kind] ?? []), reaction] };
}

/** Takes one back. */
export function removeOwnReaction(post: HeldPost, kind: "like" | "comment", id: string) {
  const counts = post.reaction_counts ?? {};
  const own = post.own_reactions ?? {};
  // Stops at 0: a post that came without counts would otherwise show -1.
  post.reaction_counts = { ...counts, [kind]: Math.max(0, (counts[kind] ?? 0) - 1) };
  post.own_reactions = { ...own, [kind]: own[kind]?.filter((reaction) => reaction.id !== id) };
}
