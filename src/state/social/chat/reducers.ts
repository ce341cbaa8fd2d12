import { createReducer, isAnyOf } from "@reduxjs/toolkit";
import { rowsOf } from "../../answers";
import { ChatActions, ChatSharedActions, chatSetters } from "./actions";
import { noChat } from "./state";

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
    .addMatcher(isAnyOf(...Object.values(chatSetters)), (state, { payload }) =>
      Object.assign(state, payload),
    ),
);

const noSearch: { filteredChannels: { channelSid: string }[] } = { filteredChannels: [] };

/** The last search of the inbox. */
export const chatShared = createReducer(noSearch, (on) =>
  on
    .addCase(ChatSharedActions.getFilteredChannels.success, (_state, { response }) => ({
      filteredChannels: rowsOf(response),
    }))
    .addCase(ChatSharedActions.getFilteredChannels.failure, () => noSearch),
);
