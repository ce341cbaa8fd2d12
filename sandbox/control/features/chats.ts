import { Router } from "express";
import { Refusal } from "../../Refusal";
import { channelBetween, post } from "../../world/social/chats";
import { everybody } from "../../world/social/people";
import type { World } from "../../world/world";
import type { Feature } from "../feature";
import { findPerson } from "../findPerson";

/** Others write, the line goes dead, and messages get lost. */
function routes(world: World) {
  const { chats } = world;
  const router = Router();

  router.get("/chats", (_request, response) => {
    const names = new Map(
      everybody(world).map((one) => [one.id, `${one.firstName} ${one.lastName}`]),
    );
    const channels = chats.channels.map(({ sid, userIds, messages, read }) => ({
      sid,
      people: userIds.map((id) => ({ id, name: names.get(id) })),
      last: messages.at(-1)?.body,
      unread: Object.fromEntries(userIds.map((id) => [id, messages.length - (read[id] ?? 0)])),
    }));
    const online = new Set([...chats.online].map(({ userId }) => userId));
    const phones = [...world.workers, ...world.orgUsers]
      .map(({ id, email }) => ({ id, email, isCutOff: chats.cutOff.has(id) }))
      .filter(({ id, isCutOff }) => isCutOff || online.has(id));
    response.json({ channels, phones, nextFault: chats.nextFault });
  });

  /** As one of the two. Without a channel they get one. */
  router.post("/chats/write", (request, response) => {
    const { fromUserId, toUserId, text } = request.body;
    if (!text) throw new Refusal(400, "There is no text.");
    post(chats, channelBetween(world, fromUserId, toUserId), fromUserId, text);
    response.json({});
  });

  /** The phone of this person can't reach the chat until it is restored. */
  router.post("/chats/cut-off", (request, response) => {
    const { email, isCutOff } = request.body;
    const { id } = findPerson(world, email);
    if (!isCutOff) chats.cutOff.delete(id);
    else {
      chats.cutOff.add(id);
      for (const app of chats.online) if (app.userId === id) app.hangUp();
    }
    response.json({});
  });

  /** The next message that an app sends is refused, or arrives and its answer doesn't. */
  router.post("/chats/fault", (request, response) => {
    chats.nextFault = request.body.fault;
    response.json({});
  });

  return router;
}

export const chats: Feature = { routes };
