/*
 * Writes posts, reactions and notices into the world's feed and signals the users concerned
 * through `feed.tell`. `addPost` and `react` store their record first and then hand each notice to
 * `notify`, so the ids a notice carries already exist when its receiver is told.
 */
import { nextId } from "../nextId";
import type { Notice, WorldPost, WorldReaction } from "../records/feed";
import type { World } from "../world";

const now = () => new Date().toISOString();

type News = Omit<Notice, "isSeen">;

/** Nobody is told of their own deeds. */
function notify({ feed }: World, news: News) {
  if (news.userId === news.fromUserId) return;
  feed.notices.push({ ...news, isSeen: false });
  feed.tell(news.userId);
}

export function markSeen({ feed }: World, userId: number) {
  // Collected before the flags change, so that a second call finds nothing and sends no signal.
  const unseen = feed.notices.filter((notice) => notice.userId === userId && !notice.isSeen);
  for (const notice of unseen) notice.isSeen = true;
  if (unseen.length > 0) feed.tell(userId);
}

/** It lies on top of the others, so the oldest comes first. */
export function addPost(world: World, written: Omit<WorldPost, "id" | "at">, at = now()) {
  const post: WorldPost = { ...written, id: String(nextId(world, "post")), at };
  world.feed.posts.unshift(post);
  for (const userId of post.mentions) {
    notify(world, { userId, fromUserId: post.userId, verb: "post_mention", at, postId: post.id });
  }
  return post;
}

/** A like or a comment. */
export function react(
  world: World,
  post: WorldPost,
  given: Pick<WorldReaction, "kind" | "userId" | "data">,
  at = now(),
) {
  const id = String(nextId(world, "reaction"));
  const reaction = { ...given, id, postId: post.id, createdAt: at, updatedAt: at };
  world.feed.reactions.push(reaction);
  // Shared by all notices of this reaction. An author who is also mentioned in somebody else's
  // comment gets two of them, one per verb.
  const news = { fromUserId: given.userId, at, postId: post.id, reactionId: id };
  notify(world, { ...news, userId: post.userId, verb: given.kind });
  for (const mention of given.data.mentions ?? []) {
    notify(world, { ...news, userId: Number(mention.id), verb: "comment_mention" });
  }
  return reaction;
}
