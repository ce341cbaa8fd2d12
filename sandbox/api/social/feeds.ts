/*
 * Routes for the groups of the community feed: which ones a user follows or may follow, the signed
 * tokens for reading, and writing or deleting posts. Membership lives in memberIds of the group,
 * while feed.joined remembers the order of follows, newest first. Routes below a group's path rely
 * on a middleware that finds the group first and leaves it in response.locals.
 */
import { type Response, Router } from "express";
import type { FeedGroup } from "#/domain/records/feed";
import { linkPreview } from "../../feed/records";
import { sign } from "../../feed/tokens";
import { listOf, pageOf } from "../../query";
import { Refusal } from "../../Refusal";
import { photoForm } from "../../storage";
import type { WorldGroup } from "../../world/records/feed";
import { addPost } from "../../world/social/feed";
import { everybody } from "../../world/social/people";
import type { World } from "../../world/world";
import { sessionOf } from "../sessions";

/** What the maker's own servers do for the community feed. */
export function feeds(world: World) {
  // This is the object and not its lists. Unfollowing replaces feed.joined, so handlers must read
  // the lists through feed each time instead of keeping them.
  const { feed } = world;
  const router = Router();

  const idOf = (response: Response) => sessionOf(response).userId;

  // One job in a position of the group is enough. A job without a position counts as 0, and
  // somebody who is no worker doesn't qualify.
  function isQualified({ positions }: WorldGroup, userId: number) {
    const worker = world.workers.find(({ id }) => id === userId);
    return Boolean(worker?.workHistory?.some(({ position }) => positions.includes(position ?? 0)));
  }

  // Membership comes first, so a member goes on reading even if their work history no longer fits.
  function mayRead(group: WorldGroup, userId: number) {
    const isMember = group.memberIds.includes(userId);
    return isMember || group.privacyType === "open" || isQualified(group, userId);
  }

  function groupFor(group: WorldGroup, userId: number): FeedGroup {
    const { id, feedId, displayName, description, privacyType, restrictActivity } = group;
    // The id has two parts that also form the path: "trade:cooks" gives the slug "trade" and the
    // name "cooks". The defaults cover an id with a part missing.
    const [feedSlug = "", name = ""] = feedId.split(":");
    return {
      id,
      feedId,
      feedSlug,
      name,
      displayName,
      description,
      privacyType,
      restrictActivity,
      isFollowing: group.memberIds.includes(userId),
    };
  }

  function answerWith(response: Response, groups: WorldGroup[]) {
    response.json(groups.map((group) => groupFor(group, idOf(response))));
  }

  router.get("/feeds/auth_token", (_request, response) => {
    response.json({ token: sign({ user_id: String(idOf(response)) }) });
  });

  router.post("/me/feeds/auto_enroll", (request, response) => {
    const worker = world.workers.find(({ id }) => id === idOf(response));
    if (!worker) throw new Refusal(403, "The feed is for Pros.");
    worker.isFeedActivated = Boolean(request.body.enableAutoEnroll);
    if (worker.isFeedActivated) {
      // Joins the groups meant for all without an entry in feed.joined, so they come after the
      // followed ones in the user's list. Switching the flag off leaves the memberships alone.
      for (const group of feed.groups) if (group.isForAll) join(group, worker.id);
    }
    response.json({});
  });

  router.get("/me/feeds", (request, response) => {
    const userId = idOf(response);
    const mine = feed.groups.filter(({ memberIds }) => memberIds.includes(userId));
    // Walks the follows from newest to oldest, then adds the groups that have no entry there. If
    // A, B and C are mine and only C was followed by hand, the list is C, A, B. The Set drops the
    // second C, since both are the same object.
    const latest = feed.joined.flatMap((one) =>
      one.userId === userId ? mine.filter(({ feedId }) => feedId === one.feedId) : [],
    );
    answerWith(response, pageOf([...new Set([...latest, ...mine])], request.query));
  });

  router.get("/me/feeds/recommended", (request, response) => {
    const others = feed.groups.filter(({ memberIds }) => !memberIds.includes(idOf(response)));
    answerWith(response, pageOf(others, request.query));
  });

  router.get("/me/feeds/qualified_from_work_history", (_request, response) => {
    answerWith(
      response,
      feed.groups.filter((group) => isQualified(group, idOf(response))),
    );
  });

  router.get("/me/feeds/upload_url", (request, response) => {
    response.json(photoForm(request));
  });

  router.get("/feeds/link_preview", (request, response) => {
    response.json(linkPreview(String(request.query.url)));
  });

  router.post("/feeds/reports", (request, response) => {
    const { activityId, offenderId, reportType } = request.body;
    if (!activityId || !offenderId || !reportType) throw new Refusal(400, "What do you report?");
    feed.reports.unshift(request.body);
    response.json({});
  });

  router.get("/typeahead/feed", (request, response) => {
    const { input, contextUserIds } = request.query;
    const typed = String(input).replace("@", "").toLowerCase();
    const nearby = listOf(contextUserIds).map(Number);
    const fitting = everybody(world).filter(({ firstName, lastName }) =>
      `${firstName} ${lastName}`.toLowerCase().startsWith(typed),
    );
    // People from the context go first. They are among the fitting too, and the Set keeps the
    // earlier place of each.
    const near = fitting.filter(({ id }) => nearby.includes(id));
    response.json(pageOf([...new Set([...near, ...fitting])], request.query));
  });

  // Has to be registered before the routes below, which read the group through groupOf. Paths with
  // one part after /feeds, such as link_preview, don't get here.
  router.use("/feeds/:feedGroup/:feedName", (request, response, next) => {
    const { feedGroup, feedName } = request.params;
    const group = feed.groups.find(({ feedId }) => feedId === `${feedGroup}:${feedName}`);
    if (!group) throw new Refusal(404, "There is no such group.");
    response.locals.group = group;
    next();
  });
  const groupOf = (response: Response): WorldGroup => response.locals.group;

  router.get("/feeds/:feedGroup/:feedName", (_request, response) => {
    const group = groupOf(response);
    const userId = idOf(response);
    // Somebody who may not read still gets the group's description, just without a readToken:
    // spreading false adds no field.
    response.json({
      ...groupFor(group, userId),
      ...(mayRead(group, userId) && { readToken: sign({ feed_id: group.feedId }) }),
    });
  });

  router.get("/feeds/:feedGroup/:feedName/follower_count", (_request, response) => {
    response.json({ totalCount: groupOf(response).memberIds.length });
  });

  router.post("/feeds/:feedGroup/:feedName/follow", (_request, response) => {
    const group = groupOf(response);
    const userId = idOf(response);
    if (!mayRead(group, userId)) throw new Refusal(403, "You don't qualify for this group.");
    // Has to look before join adds the user, or the follow would never be recorded. Following
    // again neither adds an entry nor moves the group up.
    if (!group.memberIds.includes(userId)) feed.joined.unshift({ userId, feedId: group.feedId });
    join(group, userId);
    response.json({});
  });

  router.post("/feeds/:feedGroup/:feedName/unfollow", (_request, response) => {
    const group = groupOf(response);
    const userId = idOf(response);
    // Both lists must lose the user. With the entry left in feed.joined, a later follow would
    // leave two for the same group.
    group.memberIds = group.memberIds.filter((id) => id !== userId);
    feed.joined = feed.joined.filter((one) => one.userId !== userId || one.feedId !== group.feedId);
    response.json({});
  });

  router.post("/feeds/:feedGroup/:feedName/activities/posts", (request, response) => {
    const { feedId, memberIds, restrictActivity } = groupOf(response);
    const userId = idOf(response);
    // Reading isn't enough to post: it takes membership, and a restricted group refuses its
    // members too.
    if (!memberIds.includes(userId) || restrictActivity) {
      throw new Refusal(403, "You can't post to this group.");
    }
    const { text = "", richText = "", url, attachments, mentions = [] } = request.body;
    const mentioned = mentions.map(({ id }: { id: unknown }) => Number(id));
    const written = { userId, feedId, text, richText, url, attachments, mentions: mentioned };
    addPost(world, written);
    // Nobody knows what else they tell of it.
    response.json({});
  });

  router.delete("/feeds/:feedGroup/:feedName/activities/posts/:foreignId", (request, response) => {
    // The path carries the id with a prefix, "post:17" for post 17. An unknown post and somebody
    // else's get the same refusal.
    const post = feed.posts.find(({ id }) => `post:${id}` === request.params.foreignId);
    if (!post || post.userId !== idOf(response)) throw new Refusal(403, "This is not your post.");
    // The post stays in the list with a mark, so code that reads feed.posts has to heed isDeleted.
    post.isDeleted = true;
    response.json({});
  });

  return router;
}

/**
 * Adding an id once matters because follower_count is the length of this list.
 */
function join(group: WorldGroup, userId: number) {
  if (!group.memberIds.includes(userId)) group.memberIds.push(userId);
}
