import type { ChatAbuseType, ChatChannelSummary, Conversation } from "#/domain/records/chat";
import type { ChatChannel, ChatClient } from "#/platform/chat/types";
import type { Thunk } from "../../dispatch";
import type { UserState } from "../profiles";

/** By the sid of the channel. */
type ByChannel<Value> = Record<string, Value>;

/** `after` is the index of the message before it. */
export type SentMessage = { text: string; after: number };

/** What stands in the composer. */
export type Draft = {
  text: string;
  /** Its beginning was sent, and nobody knows whether it arrived. */
  doubt?: SentMessage;
  /** What stood in it before is on its way. */
  isSending?: boolean;
};

export type ChatState = {
  /** Absent until the user is connected. */
  chatClient?: ChatClient;
  /** The rows of the inbox. */
  channels: ByChannel<ChatChannelSummary>;
  /** Those of the present client. */
  twilioRawChannels: ByChannel<ChatChannel>;
  /** Absent until a page was fetched. */
  storedMessages: ByChannel<Conversation>;
  drafts: ByChannel<Draft>;
  abuseTypes: ChatAbuseType[];
};

export const noChat: ChatState = {
  channels: {},
  twilioRawChannels: {},
  storedMessages: {},
  drafts: {},
  abuseTypes: [],
};

export type ChatThunk<Result> = Thunk<
  Result,
  { chat: ChatState; user: UserState; me: { id?: number | null } }
>;
