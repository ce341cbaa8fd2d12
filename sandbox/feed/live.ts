import { randomUUID } from "node:crypto";
import { Router } from "express";
import type { WebSocket } from "ws";
import type { World } from "../world/world";
import { claimsOf } from "./tokens";

/** What a client says. It speaks the Bayeux protocol. */
type Message = {
  channel: string;
  id: string;
  clientId?: string;
  subscription?: string;
  ext?: { signature?: string };
};

/**
 * The channels of a client by member, and its socket once that stands. Until then, or where it never does, the
 * news waits for the next question.
 */
type Client = { channels: Map<number, string>; socket?: WebSocket; waiting: object[] };

/** The live channel of the feed service: it tells members when their notifications change. */
export function feedLive({ feed }: World) {
  const clients = new Map<string, Client>();

  feed.tell = (userId) => {
    for (const { channels, socket, waiting } of clients.values()) {
      const channel = channels.get(userId);
      if (!channel) continue;
      const news = { channel, data: {} };
      if (socket) socket.send(JSON.stringify([news]));
      else waiting.push(news);
    }
  };

  feed.setLive = (isLive) => {
    feed.isLive = isLive;
    if (isLive) return;
    for (const { socket } of clients.values()) socket?.terminate();
    clients.clear();
  };

  function answer({ channel, clientId = "", subscription = "", ext }: Message, socket?: WebSocket) {
    if (channel === "/meta/handshake") {
      const clientId = randomUUID();
      clients.set(clientId, { channels: new Map(), waiting: [] });
      const supportedConnectionTypes = ["websocket"];
      return { successful: true, version: "1.0", clientId, supportedConnectionTypes };
    }
    const client = clients.get(clientId);
    if (!client) return { successful: false, advice: { reconnect: "handshake" } };
    if (socket) client.socket = socket;
    if (channel === "/meta/disconnect") clients.delete(clientId);
    if (channel !== "/meta/subscribe") {
      return { successful: true, advice: { reconnect: "retry", interval: 1_000 } };
    }
    const { user_id } = claimsOf(ext?.signature);
    const isOwn = subscription.endsWith(`-notification${user_id}`);
    if (isOwn) client.channels.set(Number(user_id), subscription);
    return { successful: isOwn, subscription };
  }

  const answerAll = (messages: Message[], socket?: WebSocket) =>
    messages.flatMap((message) => {
      const { channel, id, clientId = "" } = message;
      const reply = { channel, id, ...answer(message, socket) };
      return [reply, ...(clients.get(clientId)?.waiting.splice(0) ?? [])];
    });

  return {
    /** Clients begin without a socket. */
    overHttp: Router().post("/", (request, response) => {
      if (feed.isLive) response.json(answerAll(request.body));
      else response.status(503).end();
    }),
    overSocket(socket: WebSocket) {
      if (!feed.isLive) return socket.terminate();
      socket.on("message", (data) => {
        socket.send(JSON.stringify(answerAll(JSON.parse(String(data)), socket)));
      });
    },
  };
}
