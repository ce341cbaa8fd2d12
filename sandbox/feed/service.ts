/*
 * Serves feeds, posts and reactions over HTTP from the shared `feed` of the world. Each route
 * first reads the claims of the token: `user_id` makes it a member's, `feed_id` opens a single
 * feed. Records are written by the functions of `records`, and changes go straight into the world,
 * where later requests find them. Refusals are thrown anywhere on the way and become answers in
 * `refuse`, at the end of the router.
 */
import { type ErrorRequestHandler, type Request, Router } from "express";
import { Refusal } from "../Refusal";
import { markSeen, react } from "../world/social/feed";
import type { World } from "../world/world";
import { notificationsOf, postFor, reactionFor, reactionsTo, withoutUser } from "./records";
import { claimsOf } from "./tokens";

/** The hosted service that keeps the community feed, as far as the apps use it. */
export function feedService(world: World) {
  const { feed } = world;
  const router = Router();

  const claims = (request: Request) => claimsOf(request.get("Authorization"));

  // For routes that need a member; a token for a feed alone is refused with 403.
  function memberOf(request: Request) {
    const { user_id } = claims(request);
    if (!user_id) throw new Refusal(403, "This token is not a member's.");
    return Number(user_id);
  }

  router.get("/enrich/feed/:group/:name", (request, response) => {
    const { group, name } = request.params;
    const { user_id, feed_id } = claims(request);
    const limit = Number(request.query.limit);
    const offset = Number(request.query.offset ?? 0);

    // Members open their own timeline and notifications by name; any other feed needs a token
    // issued for exactly that feed.
    const isOwn = ["timeline_flat", "notification"].includes(group) && name === user_id;
    if (!isOwn && feed_id !== `${group}:${name}`) {
      throw new Refusal(403, "This token does not open this feed.");
    }

    // With 25 items, offset 10 and limit 10 it sends items 10 to 19 and `?offset=20`. An empty
    // `next` marks the last page.
    function answer<Item>(all: Item[], write: (item: Item) => unknown, more = {}) {
      const results = all.slice(offset, offset + limit).map(write);
      const next = offset + limit < all.length ? `?offset=${offset + limit}` : "";
      response.json({ results, next, ...more });
    }

    if (group === "notification") {
      // The list is built before the notices are marked, so this answer still shows what was
      // unseen. Marking covers the member's whole list, not just the page, and so does the count
      // in `unseen`.
      const notifications = notificationsOf(world, Number(name));
      if (request.query.mark_seen === "true") markSeen(world, Number(name));
      return answer(notifications, (notification) => notification, {
        unseen: notifications.filter(({ is_seen }) => !is_seen).length,
      });
    }
    // A token for a feed may name no member, so the reader can come from the query instead.
    const readerId = Number(user_id ?? request.query.user_id);
    // A member's timeline joins the posts of all groups they belong to, while a feed token gives
    // just its own group.
    const groups = feed.groups
      .filter(
        ({ feedId, memberIds }) => feedId === feed_id || (isOwn && memberIds.includes(readerId)),
      )
      .map(({ feedId }) => feedId);
    answer(
      feed.posts.filter(({ feedId }) => groups.includes(feedId)),
      (post) => postFor(world, post, readerId),
    );
  });

  router.get("/enrich/activities", (request, response) => {
    const readerId = memberOf(request);
    // The answer follows the order of the feed, not that of the ids. Deleted and unknown posts are
    // left out silently.
    const ids = String(request.query.ids).split(",");
    const posts = feed.posts.filter(({ id, isDeleted }) => !isDeleted && ids.includes(id));
    response.json({ results: posts.map((post) => postFor(world, post, readerId)) });
  });

  /** From a cursor on: with `id_gte` towards the newer ones, else towards the older ones. */
  router.get("/reaction/activity_id/:postId/:kind", (request, response) => {
    // Called only for its refusal; any member may read reactions.
    memberOf(request);
    const { limit, id_gte, id_lte, id_lt } = request.query;
    const all = reactionsTo(world, request.params.postId, request.params.kind);
    // With reactions 1 to 5 in the list, `id_lt=4` and a limit of 2 give 3 and 2, then `?after=2`.
    // `id_lte` and `id_gte` include the cursor itself, and `id_gte` keeps the order of the list.
    const following =
      id_gte === undefined
        ? all
            .filter(({ id }) => !id_lte || Number(id) <= Number(id_lte))
            .filter(({ id }) => !id_lt || Number(id) < Number(id_lt))
            .reverse()
        : all.filter(({ id }) => Number(id) >= Number(id_gte));
    const page = following.slice(0, Number(limit));
    response.json({
      results: page.map((reaction) => reactionFor(world, reaction)),
      next: page.length < following.length ? `?after=${page.at(-1)?.id}` : "",
    });
  });

  router.post("/reaction", (request, response) => {
    const userId = memberOf(request);
    const { kind, activity_id: postId, data } = request.body;
    const post = feed.posts.find(({ id }) => id === postId);
    // Deleted posts stay in the list with a mark, so both cases have to be checked.
    if (!post || post.isDeleted) throw new Refusal(404, "This post is gone.");
    const reaction = react(world, post, { kind, userId, data });
    response.status(201).json(withoutUser(reaction));
  });

  // Gives the stored reaction itself, not a copy, so what a caller sets on it is kept. A missing
  // one is 404, somebody else's 403.
  function ownReaction(request: Request<{ id: string }>) {
    const userId = memberOf(request);
    const reaction = feed.reactions.find(({ id }) => id === request.params.id);
    if (!reaction) throw new Refusal(404, "This reaction is gone.");
    if (reaction.userId !== userId) throw new Refusal(403, "This is somebody else's reaction.");
    return reaction;
  }

  router.put("/reaction/:id", (request, response) => {
    const reaction = ownReaction(request);
    reaction.data = request.body.data;
    reaction.updatedAt = new Date().toISOString();
    response.status(201).json(withoutUser(reaction));
  });

  router.delete("/reaction/:id", (request, response) => {
    const reaction = ownReaction(request);
    feed.reactions = feed.reactions.filter((one) => one !== reaction);
    // Notices that point to the reaction go with it, or members would be told of something that no
    // longer exists.
    feed.notices = feed.notices.filter(({ reactionId }) => reactionId !== reaction.id);
    response.json({});
  });

  // Express passes errors only to handlers registered after the route, so this must stay last.
  router.use(refuse);
  return router;
}

/** In the words of this service. */
const refuse: ErrorRequestHandler = (error, _request, response, next) => {
  // Other errors go on to the next handler unchanged.
  if (!(error instanceof Refusal)) return next(error);
  const { statusCode, message } = error;
  response.status(statusCode).json({ status_code: statusCode, detail: message });
};
