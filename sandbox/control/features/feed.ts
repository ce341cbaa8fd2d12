/*
 * Lets the control page act as other members of the feed: they post, react and fill it with
 * photos, and a person can be banned from it. Requests name a person by email or a post by id, and
 * neighbourOf then picks a group and somebody else in it to act as. The routes change the same
 * world that the notices and links at the end read, so a comment made here can turn up in a
 * notice.
 */
import { Router } from "express";
import { dishOf } from "../../outside/site";
import { Refusal } from "../../Refusal";
import { addPost, react } from "../../world/social/feed";
import { firstNameOf } from "../../world/social/people";
import type { World } from "../../world/world";
import type { Feature } from "../feature";
import { findPerson } from "../findPerson";

/** What other members do in the feed. */
function routes(world: World) {
  const router = Router();
  const { feed } = world;

  /** Another member of this person's group, or else of the first one that they may write to. */
  function neighbourOf(userId: number, feedId?: string) {
    // A given feedId decides alone: neither membership nor restrictActivity is looked at then.
    // Without one, the first unrestricted group that has this person as a member is taken.
    const group = feed.groups.find((one) =>
      feedId ? one.feedId === feedId : one.memberIds.includes(userId) && !one.restrictActivity,
    );
    // The first other member in the order of memberIds, so repeated calls give the same neighbour
    // until the group changes. A group with nobody else in it is refused like a missing one.
    const neighbour = group?.memberIds.find((id) => id !== userId);
    if (!group || !neighbour) throw new Refusal(404, "Nobody shares a group with them.");
    return { feedId: group.feedId, userId: neighbour };
  }

  router.post("/ban-from-feed", (request, response) => {
    const { email, banned } = request.body;
    // Changes the record of the world in place. A request without banned lifts the ban, since
    // Boolean(undefined) is false.
    Object.assign(findPerson(world, email), { isFeedBanned: Boolean(banned) });
    response.json({});
  });

  router.get("/feed", (_request, response) => {
    // Deleted posts are filtered out before the cut, so they take up none of the six places.
    response.json({
      workers: world.workers.filter(({ isFeedActivated }) => isFeedActivated),
      posts: feed.posts
        .filter(({ isDeleted }) => !isDeleted)
        .slice(0, 6)
        .map(({ id, text, userId }) => ({ id, text, author: firstNameOf(world, userId) })),
      reports: feed.reports,
      isLive: feed.isLive,
    });
  });

  router.post("/feed/post", (request, response) => {
    const { email, mentions, text = "Does anybody have a spare apron?" } = request.body;
    const { id, firstName, lastName } = findPerson(world, email);
    const name = (tag: string) => (mentions ? `${tag} ` : "") + text;
    response.json(
      addPost(world, {
        ...neighbourOf(id),
        text: name(`@${firstName} ${lastName}`),
        richText: name(`@${id}`),
        mentions: mentions ? [id] : [],
      }),
    );
  });

  router.post("/feed/react", (request, response) => {
    const { postId, kind, text = "Well said!" } = request.body;
    const post = feed.posts.find(({ id }) => id === String(postId));
    if (!post) throw new Refusal(404, "There is no such post.");
    // Looks for a neighbour of the post's author in the post's own feed, so that the reaction
    // comes from somebody else than the author.
    const { userId } = neighbourOf(post.userId, post.feedId);
    // Just a comment carries text; other kinds of reaction get empty data.
    const data = kind === "comment" ? { text, richText: text, mentions: [] } : {};
    response.json(react(world, post, { kind, userId, data }));
  });

  router.post("/feed/live", (request, response) => {
    feed.setLive(Boolean(request.body.isLive));
    response.json({});
  });

  router.post("/feed/many", (request, response) => {
    const { count, email = "ana@example.com" } = request.body;
    // Found once before the loop: all the plates share one author and group, and a refusal comes
    // before any post is added.
    const author = neighbourOf(findPerson(world, email).id);
    for (let turn = 1; turn <= count; turn += 1) {
      // The height runs through nine values, so that photos of different shapes follow each other:
      // turn 1 gives 450, turn 8 gives 800, turn 9 falls back to 400.
      const [width, height] = [800, 400 + 50 * (turn % 9)] as const;
      const photo = { photoUrl: dishOf(width, height, turn), width, height, size: 90_000 };
      addPost(world, {
        ...author,
        text: `Plate ${turn}`,
        richText: `Plate ${turn}`,
        attachments: { images: [photo], hideLinkPreview: true },
        mentions: [],
      });
    }
    response.json({});
  });

  return router;
}

export const feed: Feature = {
  routes,

  notices(world, app) {
    // Takes the first comment among the reactions and then its post. If either is missing there is
    // no notice, because the data needs the ids of both.
    const comment = world.feed.reactions.find(({ kind }) => kind === "comment");
    const post = world.feed.posts.find(({ id }) => id === comment?.postId);
    if (app === "business" || !post || !comment) return [];
    return [
      {
        name: "Feed",
        text: `${firstNameOf(world, comment.userId)} commented: ${comment.data.text}`,
        data: {
          type: "FEED_NOTIFICATION",
          targetFeed: post.feedId,
          activityId: post.id,
          commentId: comment.id,
        },
      },
    ];
  },

  links({ feed: { posts } }, app) {
    if (app === "business") return [];
    // An empty feed yields no links here, while "feed" and "groups" remain. The feedId has two
    // parts around a colon: "a:b" becomes feed_group=a and feed_name=b.
    const inFeeds = posts.slice(0, 1).flatMap(({ id, feedId }) => {
      const [group, name] = feedId.split(":");
      const inFeed = `feed_group=${group}&feed_name=${name}`;
      return [`group?${inFeed}`, `post?${inFeed}&id=${id}`];
    });
    return ["feed", "groups", ...inFeeds];
  },
};
