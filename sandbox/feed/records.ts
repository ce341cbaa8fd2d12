/*
 * Turns the world's own posts, reactions and notices into the records that the feed service
 * answers with. Users are not stored in them but looked up by id through `userFor` each time, so a
 * changed name shows everywhere at once. `postFor` adds counts and the reader's own reactions, and
 * `notificationsOf` groups single notices. Nothing here changes the world.
 */
import type { FeedNotificationGroup, FeedPost, FeedUser } from "#/domain/records/feed";
import { outside } from "../outside/site";
import type { Notice, WorldPost, WorldReaction } from "../world/records/feed";
import { everybody } from "../world/social/people";
import type { World } from "../world/world";

/** The records of the feed as its service gives them out. */

export const linkPreview = (url: string) => ({
  url,
  title: `More on ${url}`,
  type: "article",
  // Some pages have none.
  images: url.includes("plain") ? [] : [{ image: `${outside}plate.png` }],
});

export function userFor(world: World, userId: number): FeedUser {
  const member = everybody(world).find(({ id }) => id === userId);
  // "Cook at Blue Plate" gives the title "Cook" and the business "Blue Plate". Without " at " the
  // whole headline is the title, and without a headline `headlineParts` stays empty.
  const [title, businessName] = member?.headline?.split(" at ") ?? [];
  const { firstName, lastName, photoUrl } = member ?? {};
  return {
    id: String(userId),
    data: { firstName, lastName, photoUrl, headlineParts: title ? [{ title, businessName }] : [] },
  };
}

/** Who adds or changes a reaction gets it without its user. */
export const withoutUser = (reaction: WorldReaction) => ({
  id: reaction.id,
  kind: reaction.kind,
  activity_id: reaction.postId,
  user_id: String(reaction.userId),
  data: reaction.data,
  created_at: reaction.createdAt,
  updated_at: reaction.updatedAt,
});

/**
 * The form for reading, with the user who reacted.
 */
export const reactionFor = (world: World, reaction: WorldReaction) => ({
  ...withoutUser(reaction),
  user: userFor(world, reaction.userId),
});

export const reactionsTo = ({ feed }: World, postId: string, kind: string) =>
  feed.reactions.filter((reaction) => reaction.postId === postId && reaction.kind === kind);

/**
 * The result depends on the reader: counts cover all reactions, while `own_reactions` holds only
 * theirs. A deleted post is still written, with `deleted_at` as its mark; leaving it out is up to
 * the caller.
 */
export function postFor(world: World, post: WorldPost, readerId: number) {
  const { id, at, userId, feedId, text, richText, url, attachments, mentions } = post;
  const group = world.feed.groups.find((one) => one.feedId === feedId);
  const likes = reactionsTo(world, id, "like");
  const comments = reactionsTo(world, id, "comment");
  const own = (reactions: WorldReaction[]) =>
    reactions
      .filter((reaction) => reaction.userId === readerId)
      .map((reaction) => reactionFor(world, reaction));
  // `time` has microseconds and no zone: `09:05:07.123Z` becomes `09:05:07.123000`.
  return {
    id,
    foreign_id: `post:${id}`,
    postId: Number(id),
    time: at.replace("Z", "000"),
    actor: userFor(world, userId),
    target: feedId,
    feed: { id: String(group?.id), data: { displayName: group?.displayName } },
    object: {
      id: `post:${id}`,
      data: {
        text,
        richText,
        url,
        ogData: url ? linkPreview(url) : undefined,
        attachments,
      },
    },
    mentions: mentions.map((mentioned) => userFor(world, mentioned)),
    ...(post.isDeleted && { deleted_at: at }),
    reaction_counts: { like: likes.length, comment: comments.length },
    own_reactions: { like: own(likes), comment: own(comments) },
  } satisfies FeedPost;
}

/** All that happened in the same way to one post is one notification. The newest come first. */
export function notificationsOf(world: World, userId: number) {
  const byPost = new Map<string, Notice[]>();
  for (const notice of world.feed.notices) {
    if (notice.userId !== userId) continue;
    const id = `${notice.verb}-${notice.postId}`;
    // Each notice goes to the front of its group, so with notices appended as they happen the
    // newest stands first. `notificationFor` relies on this for `updated_at`. Two likes of post 7
    // share the key `like-7`, a comment on it gets a group of its own.
    byPost.set(id, [notice, ...(byPost.get(id) ?? [])]);
  }
  return [...byPost]
    .map(([id, notices]) => notificationFor(world, id, notices))
    .sort((one, other) => other.updated_at.localeCompare(one.updated_at));
}

function notificationFor(
  world: World,
  id: string,
  notices: Notice[],
): FeedNotificationGroup & { is_seen: boolean } {
  // One unseen notice makes the whole group unseen. Members are counted once however often they
  // act: three comments by one member give 1, and 20 different members give 15.
  return {
    id,
    is_seen: notices.every(({ isSeen }) => isSeen),
    // The service counts no further.
    actor_count: Math.min(15, new Set(notices.map(({ fromUserId }) => fromUserId)).size),
    updated_at: notices[0]?.at ?? "",
    activities: notices.map(({ fromUserId, verb, postId, reactionId, form }) => {
      // The post or the comment may have been removed since; the fields taken from them are then
      // undefined, or empty for `target`.
      const post = world.feed.posts.find((one) => one.id === postId);
      const comment = world.feed.reactions.find((one) => one.id === reactionId);
      const group = world.feed.groups.find(({ feedId }) => feedId === post?.feedId);
      const { data } = userFor(world, fromUserId);
      const actor = { id: fromUserId, ...data };
      const object = {
        displayName: group?.displayName,
        postText: post?.text,
        commentText: comment?.data.text,
        target: post?.feedId ?? "",
        postId,
        commentId: comment?.kind === "comment" ? comment.id : undefined,
      };
      if (form === "records") return { actor, verb, object };
      // Apart from "records", actor and object go out as JSON text. "broken" cuts off the first
      // character, so `{"id":1}` becomes `"id":1}`, which cannot be parsed.
      const write = (record: object) => JSON.stringify(record).slice(form === "broken" ? 1 : 0);
      return { actor: write(actor), verb, object: write(object) };
    }),
  };
}
