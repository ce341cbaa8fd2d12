import type { ChatMessage, MessagePage } from "#/platform/chat/types";
import { twilioPageSize } from "../constants/chat";
import { getFullName } from "../getFullName";
import type { ChatAbuseReport, ChatMessageRow, Conversation } from "../records/chat";
import { writeTime } from "./writeTime";

export const sanitizeMessage = (message: ChatMessage): ChatMessageRow => ({
  sid: message.sid,
  index: message.index,
  authorId: message.author,
  body: message.body,
  formattedTimestampInMinutes: writeTime(message.timestamp, "h:mma"),
  friendlyTimestampInDate: writeTime(message.timestamp, "ddd, MMM DD"),
});

const conversationOf = ({ messages, hasOlder }: MessagePage): Conversation => ({
  rows: messages.map(sanitizeMessage).reverse(),
  hasOlder,
});

function join(one: ChatMessageRow[], other: ChatMessageRow[]) {
  const known = new Set(one.map(({ sid }) => sid));
  const rows = [...one, ...other.filter(({ sid }) => !known.has(sid))];
  return rows.sort((a, b) => b.index - a.index);
}

/** If the page doesn't meet what is held, messages between the two are missing, so it takes its place. */
export function withNewestPage(held: Conversation | undefined, page: MessagePage): Conversation {
  const newest = conversationOf(page);
  const [first, last] = [newest.rows.at(-1), held?.rows[0]];
  if (!held || !first || !last || first.index > last.index + 1) return newest;
  return { ...held, rows: join(held.rows, newest.rows) };
}

/** `before` is where the page was asked for. */
export function withOlderPage(held: Conversation, page: MessagePage, before: number): Conversation {
  if (held.rows.at(-1)?.index !== before) return held;
  const older = conversationOf(page);
  return { rows: join(held.rows, older.rows), hasOlder: older.hasOlder };
}

/** A message that follows the newest one. Any other has to wait for its page. */
export function withMessage(held: Conversation, message: ChatMessage): Conversation {
  const newest = held.rows[0]?.index ?? -1;
  if (message.index !== newest + 1) return held;
  return { ...held, rows: [sanitizeMessage(message), ...held.rows] };
}

/** As the screen shows them: the oldest first, and the first one of each day under its name. */
export const addDateTimeStamp = (rows: readonly ChatMessageRow[]) =>
  rows
    .map((row, index) => {
      const day = row.friendlyTimestampInDate;
      return { row, day: rows[index + 1]?.friendlyTimestampInDate === day ? undefined : day };
    })
    .reverse();

type Names = Record<string, { firstName: string; lastName: string } | undefined>;

/** With as many messages as the user has paged through. */
export const formatChatAbuseReportData = (
  rows: readonly ChatMessageRow[],
  channelSid: string,
  receiverId: string,
  users: Names,
  paginationIndex: number,
): Omit<ChatAbuseReport, "chatAbuseType"> => ({
  userIdsReported: [receiverId],
  channelSid,
  messages: rows.slice(0, (paginationIndex + 1) * twilioPageSize).map((row) => ({
    value: row.body,
    datetimeString: `${row.friendlyTimestampInDate} - ${row.formattedTimestampInMinutes}`,
    senderName: getFullName(users[row.authorId]),
  })),
});
