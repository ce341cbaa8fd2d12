/*
 * Plays the service that shortens links, and lets other members ask to connect or withdraw. A
 * short link is no stored record: the app and the ref are in its path, and opening it redirects to
 * that app with the ref in the query. The notices read the requests, connections and chats of the
 * world, and are the same for both apps.
 */
import { Router } from "express";
import { faults } from "../../api/faults";
import { answerRequest, requestConnection, suggestionsFor } from "../../world/social/network";
import { firstNameOf } from "../../world/social/people";
import type { World } from "../../world/world";
import type { Feature, Notice } from "../feature";
import { findPerson } from "../findPerson";

/** The service that makes short links, and what other members do. */
function routes(world: World) {
  const router = Router();

  // The middleware from faults runs first, so it can step in before a link is made.
  router.post("/short-link", faults(world), (request, response) => {
    const { app, ref } = request.body;
    // Built from the host that the caller used, so that the link leads back to this server by the
    // same name.
    const origin = `${request.protocol}://${request.get("host")}`;
    // The encoding keeps a ref with a slash in one segment of the path: "a/b" becomes "a%2Fb".
    // Express decodes it for the next route, which encodes it anew for the query.
    response.json({ url: `${origin}/control/short-link/${app}/${encodeURIComponent(ref)}` });
  });

  router.get("/short-link/:app/:ref", (request, response) => {
    const { app, ref } = request.params;
    response.redirect(`/${app}/?${new URLSearchParams({ ref })}`);
  });

  /** Somebody whom this person doesn't know yet asks them. */
  router.post("/ask-to-connect", (request, response) => {
    const { id } = findPerson(world, request.body.email);
    // The first suggestion plays the stranger. With nobody left to suggest, the answer is an empty
    // object and no request is made.
    const [stranger] = suggestionsFor(world, id);
    response.json(stranger ? requestConnection(world, stranger.userId, id) : {});
  });

  router.post("/withdraw-request", (request, response) => {
    const { id } = findPerson(world, request.body.email);
    // The last match in the list counts as the latest, which relies on new requests being added at
    // the end.
    const latest = world.network.requests.findLast(({ toUserId }) => toUserId === id);
    // Passes the sender as the one who acts, because a request is withdrawn by whoever made it.
    if (latest) answerRequest(world, latest.id, latest.fromUserId, "withdraw");
    response.json(latest ?? {});
  });

  return router;
}

export const network: Feature = {
  routes,

  notices(world, _app, userId) {
    const { connections, requests } = world.network;
    const notices: Notice[] = [];

    const request = requests.find(({ toUserId }) => toUserId === userId);
    if (request) {
      notices.push({
        name: "Connection request",
        text: `${firstNameOf(world, request.fromUserId)} wants to connect with you.`,
        data: { type: "CONNECTION_REQUEST_RECEIVED" },
      });
    }

    // Finds the first pair with this user, then the other half of it. The order within a pair
    // doesn't matter: for user 8, both [3, 8] and [8, 3] give 3.
    const friend = connections.find((pair) => pair.includes(userId))?.find((id) => id !== userId);
    if (friend) {
      notices.push({
        name: "New connection",
        text: `You and ${firstNameOf(world, friend)} are now connected.`,
        data: { type: "CONNECTION_REQUEST_ACCEPTED", toUserId: String(friend) },
      });
    }

    const channel = world.chats.channels.find(({ userIds }) => userIds.includes(userId));
    // An author is stored as text, so the number must become a string first; otherwise the user's
    // own messages would pass as somebody else's.
    const message = channel?.messages.findLast(({ author }) => author !== String(userId));
    if (channel && message) {
      notices.push({
        name: "Message",
        text: `${firstNameOf(world, message.author)}: ${message.body}`,
        data: {
          twi_message_type: "twilio.conversations.new_message",
          twi_body: message.body,
          conversation_sid: channel.sid,
        },
      });
    }
    return notices;
  },

  links: () => ["connections?tab=1", "invite"],
};
