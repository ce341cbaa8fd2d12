import type { ChatAbuseType, ChatChannelSummary, ChatMessageRow } from "#/domain/records/chat";
import type { ChatChannel, ChatClient, MessagePage } from "#/platform/chat/types";

/** By the sid of the channel. */
type ByChannel<Value> = Record<string, Value>;

export type ChatState = {
  /** From the start of the chat until it is connected. */
  isFetching: boolean;
  /** Absent until the user is connected. */
  chatClient?: ChatClient;
  /** The rows of the inbox. */
  channels: ByChannel<ChatChannelSummary>;
  twilioRawChannels: ByChannel<ChatChannel>;
  /** What was shown of each conversation, to show it at once when it is opened again. */
  storedMessages: ByChannel<ChatMessageRow[]>;
  /** The oldest page that was fetched. */
  paginators: ByChannel<MessagePage>;
  abuseTypes: ChatAbuseType[];
  /** The red dot of the inbox tab. */
  isUnreadDotVisible: boolean;
};

export const noChat: ChatState = {
  isFetching: false,
  channels: {},
  twilioRawChannels: {},
  storedMessages: {},
  paginators: {},
  abuseTypes: [],
  isUnreadDotVisible: false,
};
