/*
 * Two routers around the hosted chat: one hands out tokens and channel ids, the other searches
 * channels, checks who may write and takes reports. A token is kept in world.chats.tokens with its
 * user's id, and the chat socket looks it up there when an app enters. The user asking comes from
 * the session, not from the path.
 */
import { randomUUID } from "node:crypto";
import { Router } from "express";
import { pageOf } from "../../query";
import { Refusal } from "../../Refusal";
import { channelBetween, mayChat } from "../../world/social/chats";
import { everybody, isCalled } from "../../world/social/people";
import type { World } from "../../world/world";
import { sessionOf } from "../sessions";

/** The service that lets a user into the hosted chat, and finds the channel of two. */
export function chatService(world: World) {
  const router = Router();

  router.get("/chat/token/:id", (request, response) => {
    const { userId } = sessionOf(response);
    // The id in the path must be the session's own, so nobody gets a token that enters as another
    // user.
    if (userId !== Number(request.params.id)) throw new Refusal(403, "This is somebody else.");
    const token = randomUUID();
    world.chats.tokens.set(token, userId);
    response.json({ token });
  });

  router.get("/chat/user/:id", (request, response) => {
    const { userId } = sessionOf(response);
    const { sid } = channelBetween(world, userId, Number(request.params.id));
    response.json({ channelSid: sid });
  });

  return router;
}

/** What the maker's own servers answer about chats. */
export function chat(world: World) {
  const router = Router();

  router.get("/me/chat_targets", (request, response) => {
    const { userId } = sessionOf(response);
    const { q = "" } = request.query;
    const found = everybody(world)
      .filter((one) => isCalled(one, q))
      .map(({ id }) => id);
    // The searcher can be among the found as well, so their own id must not count. Otherwise a
    // search that fits user 5 would bring all channels of user 5, while now channel [5, 8] needs 8
    // to fit.
    const rows = world.chats.channels
      .filter(({ userIds }) => userIds.includes(userId))
      .filter(({ userIds }) => userIds.some((id) => id !== userId && found.includes(id)))
      .map(({ sid }) => ({ channelSid: sid }));
    response.json({ rows: pageOf(rows, request.query) });
  });

  router.post("/chat/target/:id", (request, response) => {
    if (!mayChat(world, sessionOf(response).userId, Number(request.params.id))) {
      throw new Refusal(403, "You can only write to your connections.");
    }
    response.json({});
  });

  router.post("/chat/abuse_report", (request, response) => {
    const { channelSid, chatAbuseType } = request.body;
    if (!channelSid || !chatAbuseType) throw new Refusal(400, "What do you report?");
    response.json({});
  });

  return router;
}
