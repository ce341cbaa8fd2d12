/*
 * Holds the state of the chat and lays the actions of the chat over it. The cases assign to
 * `state` directly, which createReducer turns into a new state without changing the old one.
 * Conversations and drafts are kept by channel sid. A conversation exists only once its newest
 * page was read, so older pages and single messages that come before that are dropped.
 */
import { combineReducers, createReducer } from "@reduxjs/toolkit";
import { withMessage, withNewestPage, withOlderPage } from "#/domain/chat/messages";
import { answersAbout, rowsOf } from "../../answers";
import { merge } from "../../merge";
import { ChatActions, ChatSharedActions } from "./actions";
import { noChat } from "./state";

export const chat = createReducer(noChat, (on) =>
  on
    .addCase(ChatActions.setChatClient, (state, { payload }) => {
      state.chatClient = payload;
    })
    .addCase(ChatActions.setTwilioRawChannels, (state, { payload }) => {
      // The whole table is replaced, so no channel of an earlier client stays behind.
      state.twilioRawChannels = Object.fromEntries(payload.map((one) => [one.sid, one]));
    })
    .addCase(ChatActions.setChannels, (state, { payload }) => {
      const fresh = payload.map((one) => [one.channelSid, one]);
      state.channels = merge(state.channels, Object.fromEntries(fresh));
    })
    .addCase(ChatActions.setDraft, (state, { payload: { sid, ...draft } }) => {
      // Only the keys given are replaced: `text` and `isSending` alone leave a `doubt` in place,
      // while `doubt: undefined` clears it, as sending.ts relies on.
      state.drafts[sid] = { ...state.drafts[sid], ...draft };
    })
    .addCase(ChatActions.readNewestPage, (state, { payload: { sid, page } }) => {
      state.storedMessages[sid] = withNewestPage(state.storedMessages[sid], page);
    })
    .addCase(ChatActions.readOlderPage, (state, { payload: { sid, page, before } }) => {
      const held = state.storedMessages[sid];
      if (held) state.storedMessages[sid] = withOlderPage(held, page, before);
    })
    .addCase(ChatActions.addMessage, (state, { payload: { sid, message } }) => {
      const held = state.storedMessages[sid];
      if (held) state.storedMessages[sid] = withMessage(held, message);
    })
    .addCase(ChatActions.getChatAbuseTypes.success, (state, { response }) => {
      state.abuseTypes = response.ChatAbuseType ?? [];
    }),
);

/** What the searches of the inbox have found, by what was typed. */
export const chatShared = combineReducers({
  filteredChannels: answersAbout(ChatSharedActions.getFilteredChannels, rowsOf),
});
