import type { ChatMessage, MessagePage } from "#/platform/chat/types";
import { MESSAGE_TYPE_DATE, MESSAGE_TYPE_TEXT, twilioPageSize } from "../constants/chat";
import type { ChatAbuseReport, ChatDateRow, ChatMessageRow, Conversation } from "../records/chat";
import { formatTime } from "../time/format";

export const sanitizeMessage = (message: ChatMessage): ChatMessageRow => ({
  type: MESSAGE_TYPE_TEXT,
  sid: message.sid,
  index: message.index,
  authorId: message.author,
  body: message.body,
  formattedTimestampInMinutes: formatTime(message.timestamp, null, { format: "h:mma" }),
  friendlyTimestampInDate: formatTime(message.timestamp, null, { format: "ddd, MMM DD" }),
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
  const sids = new Set(newest.rows.map(({ sid }) => sid));
  if (!held?.rows.some(({ sid }) => sids.has(sid))) return newest;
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

/** As the screen shows them: the oldest first, and each day under its name. */
export function addDateTimeStamp(rows: readonly ChatMessageRow[]) {
  const shown: (ChatMessageRow | ChatDateRow)[] = [];
  let day = "";
  for (const row of rows.toReversed()) {
    if (row.friendlyTimestampInDate !== day) {
      day = row.friendlyTimestampInDate;
      shown.push({ type: MESSAGE_TYPE_DATE, body: day });
    }
    shown.push(row);
  }
  return shown;
}

type Names = Record<string, { firstName: string; lastName: string } | undefined>;

export const getFullName = (user: Names[string]) =>
  [user?.firstName, user?.lastName].filter(Boolean).join(" ");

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
