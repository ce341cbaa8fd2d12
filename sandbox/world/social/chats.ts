import { MINUTE } from "#/domain/time/instant";
import type { SandboxEvent, SandboxMessage } from "#/platform/chat/sandboxChat";
import type { PushService } from "#/platform/chat/types";
import { Refusal } from "../../Refusal";
import { ANA, DANA } from "../names";
import type { World } from "../world";
import { isConnected } from "./network";

export type Channel = {
  sid: string;
  userIds: number[];
  /** The oldest first. */
  messages: SandboxMessage[];
  /** How many messages each of them has read. */
  read: Record<number, number>;
};

/** The hosted chat service. */
export type Chats = {
  channels: Channel[];
  /** Whose token it is. */
  tokens: Map<string, number>;
  /** The phones that get a push for each message. */
  pushes: { userId: number; service: PushService; pushToken: string }[];
  /** The open apps. */
  online: Set<{ userId: number; tell: (event: SandboxEvent) => void }>;
};

const GRACE = 501;

export function createChats(now: number): Chats {
  const chats: Chats = { channels: [], tokens: new Map(), pushes: [], online: new Set() };
  const at = (minutesAgo: number) => new Date(now - minutesAgo * MINUTE);

  const withDana = open(chats, ANA, DANA);
  for (let i = 12; i > 0; i--) {
    const [author, body] = i % 2 ? [ANA, "Sure, see you then."] : [DANA, "Can you start early?"];
    post(chats, withDana, author, body, at(i * 24 * 60));
  }
  post(chats, withDana, DANA, "Hi Ana! The back door is open today.", at(30));
  post(chats, withDana, DANA, "Please bring your own knife.", at(29));

  const withGrace = open(chats, ANA, GRACE);
  post(chats, withGrace, GRACE, "Are you working on Friday?", at(3 * 60));
  return chats;
}

function open({ channels, online }: Chats, one: number, other: number): Channel {
  const sid = `CH${one}x${other}`;
  const channel = { sid, userIds: [one, other], messages: [], read: {} };
  channels.push(channel);
  for (const { userId, tell } of online) {
    if (channel.userIds.includes(userId)) tell({ event: "channelJoined" });
  }
  return channel;
}

export function post(
  chats: Chats,
  channel: Channel,
  author: number,
  body: string,
  at = new Date(),
) {
  const { sid, userIds, messages, read } = channel;
  const message = {
    sid: `${sid}-${messages.length + 1}`,
    body,
    author: String(author),
    timestamp: at.toISOString(),
  };
  messages.push(message);
  // Who answers has read what came before.
  read[author] = messages.length;
  for (const { userId, tell } of chats.online) {
    if (userIds.includes(userId)) tell({ event: "messageAdded", sid, message });
  }
}

const channelOf = ({ chats }: World, one: number, other: number) =>
  chats.channels.find(({ userIds }) => userIds.includes(one) && userIds.includes(other));

/** A business may write to everybody, a Pro to connections and to whoever wrote first. */
export function mayChat(world: World, userId: number, otherId: number) {
  const isOfBusiness = ({ id }: { id: number }) => id === userId || id === otherId;
  return (
    userId !== otherId &&
    (world.orgUsers.some(isOfBusiness) ||
      isConnected(world, userId, otherId) ||
      channelOf(world, userId, otherId) !== undefined)
  );
}

/** The channel of these two, opened if there is none yet. */
export function channelBetween(world: World, userId: number, otherId: number) {
  if (!mayChat(world, userId, otherId)) {
    throw new Refusal(403, "You can only write to your connections.");
  }
  return channelOf(world, userId, otherId) ?? open(world.chats, userId, otherId);
}
