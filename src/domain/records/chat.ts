/** A conversation, as the inbox lists it. The texts are empty while nobody has written. */
export type ChatChannelSummary = {
  channelSid: string;
  /** The last message. */
  body: string;
  formattedTimestamp: string;
  /** The id of the partner. */
  receiverId: string;
  unconsumedMessageCount: number;
  isUserTheLastSender: boolean;
  lastMesssageTimestamp: string;
};

export type ChatMessageRow = {
  sid: string;
  /** Its place in the channel. */
  index: number;
  authorId: string;
  body: string;
  formattedTimestampInMinutes: string;
  friendlyTimestampInDate: string;
};

/** The newest messages of a channel without a gap, the newest first. */
export type Conversation = { rows: ChatMessageRow[]; hasOlder: boolean };

export type ChatAbuseType = { code: "CUSTOM" | (string & {}); value: number; description: string };

export type ChatAbuseReport = {
  userIdsReported: string[];
  channelSid: string;
  messages: { value: string; datetimeString: string; senderName: string }[];
  chatAbuseType: ChatAbuseType;
  /** What the user wrote, for the type "CUSTOM" only. */
  customReportString?: string | null;
};
