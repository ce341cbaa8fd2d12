/*
 * Builds the short record that stands for a chat channel in a list, and answers from such records
 * whether something is unread and in which order they stand. A channel without a message gets an
 * empty timestamp, and by that `listConversations` leaves it out. The other timestamps are ISO
 * texts in UTC, so comparing them as text puts them in order of time.
 */
import type { ChatChannel, ChatMessage } from "#/platform/chat/types";
import type { ChatChannelSummary } from "../records/chat";
import { writeTime } from "./writeTime";

/** The other one of the two users whose ids name the channel. */
export const getReceiverId = ({ friendlyName }: Pick<ChatChannel, "friendlyName">, myId: string) =>
  friendlyName.split(":").find((id) => id !== myId) ?? "";

/**
 * A newest index of 1 after a `lastRead` of -1 counts as 2 unread; a `lastRead` beyond the newest
 * gives 0.
 */
export function summarize(
  channel: Pick<ChatChannel, "sid" | "friendlyName">,
  newest: ChatMessage | undefined,
  lastRead: number,
  myId: string,
): ChatChannelSummary {
  return {
    channelSid: channel.sid,
    body: newest?.body ?? "",
    formattedTimestamp: newest ? writeTime(newest.timestamp, "MMM D").toUpperCase() : "",
    receiverId: getReceiverId(channel, myId),
    unconsumedMessageCount: newest ? Math.max(0, newest.index - lastRead) : 0,
    isUserTheLastSender: newest?.author === myId,
    lastMesssageTimestamp: newest?.timestamp.toISOString() ?? "",
  };
}

/** Who wrote last has read the rest. */
export const countUnread = (summary: ChatChannelSummary) =>
  summary.isUserTheLastSender ? 0 : summary.unconsumedMessageCount;

export const shouldShowUnreadDot = (channels: Record<string, ChatChannelSummary>) =>
  Object.values(channels).some((summary) => countUnread(summary) > 0);

/** The conversations in which somebody has written, the latest first. */
export const listConversations = (channels: Record<string, ChatChannelSummary>) =>
  Object.values(channels)
    .filter(({ lastMesssageTimestamp }) => lastMesssageTimestamp !== "")
    .sort((one, other) => other.lastMesssageTimestamp.localeCompare(one.lastMesssageTimestamp));
