/*
 * Opens channels between two users, appends messages to them and decides who may write to whom.
 * Channels sit in the world's `chats` records, and a new channel or message is announced to the
 * `online` entries whose user takes part. `channelBetween` is the gate: it asks `mayChat` first,
 * while `openChannel` and `post` check nothing themselves.
 */
import { Refusal } from "../../Refusal";
import type { Channel, Chats } from "../records/chats";
import type { World } from "../world";
import { isConnected } from "./network";

export function openChannel({ channels, online }: Chats, one: number, other: number): Channel {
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
  at = new Date().toISOString(),
) {
  const { sid, userIds, messages, read } = channel;
  // Both numbers are taken before the push, so the first message of CH101x501 has index 0 and sid
  // CH101x501-1.
  const message = {
    sid: `${sid}-${messages.length + 1}`,
    index: messages.length,
    body,
    author: String(author),
    timestamp: at,
  };
  messages.push(message);
  // Who answers has read what came before.
  read[author] = messages.length;
  for (const { userId, tell } of chats.online) {
    if (userIds.includes(userId)) tell({ event: "messageAdded", sid, message });
  }
}

/**
 * The order of the two ids doesn't matter. The same id twice would match any channel of that user,
 * which `mayChat` rules out beforehand.
 */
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
  return channelOf(world, userId, otherId) ?? openChannel(world.chats, userId, otherId);
}
