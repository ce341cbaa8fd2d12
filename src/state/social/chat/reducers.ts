import { createReducer, isAnyOf } from "@reduxjs/toolkit";
import type { ChatAbuseType, ChatChannelSummary, ChatMessageRow } from "#/domain/records/chat";
import type { ChatChannel, ChatClient, MessagePage } from "#/platform/chat/types";
import { type ByChannel, ChatActions, ChatSharedActions } from "./actions";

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

const noChat: ChatState = {
  isFetching: false,
  channels: {},
  twilioRawChannels: {},
  storedMessages: {},
  paginators: {},
  abuseTypes: [],
  isUnreadDotVisible: false,
};

const isSetter = isAnyOf(
  ChatActions.setChannels,
  ChatActions.setTwilioRawChannels,
  ChatActions.setMessages,
  ChatActions.setPaginators,
  ChatActions.setChatUnreadDot,
);

export const chat = createReducer(noChat, (on) =>
  on
    .addCase(ChatActions.setIsFetchingChatClient, (state) => {
      state.isFetching = true;
    })
    .addCase(ChatActions.setChatClient, (state, { payload }) => {
      state.chatClient = payload.chatClient;
      state.isFetching = false;
    })
    .addCase(ChatActions.getChatAbuseTypes.success, (state, { response }) => {
      state.abuseTypes = response.ChatAbuseType ?? [];
    })
    .addMatcher(isSetter, (state, { payload }) => void Object.assign(state, payload)),
);

const noSearch: { filteredChannels: { channelSid: string }[] } = { filteredChannels: [] };

/** The last search of the inbox. */
export const chatShared = createReducer(noSearch, (on) =>
  on
    .addCase(ChatSharedActions.getFilteredChannels.success, (_state, { response }) => ({
      filteredChannels: response.rows ?? [],
    }))
    .addCase(ChatSharedActions.getFilteredChannels.failure, () => noSearch),
);
