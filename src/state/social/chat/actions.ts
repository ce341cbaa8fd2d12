/*
 * Declares what can happen to the chat in the store and which requests the chat makes. The plain
 * actions carry what the chat client has delivered, and those about a single conversation name it
 * by its sid. The requests for the chat token and for a channel go to the chat service, marked by
 * `chatService`, while abuse types, abuse reports and the search leave that mark out.
 */
import { createAction } from "@reduxjs/toolkit";
import type { ChatAbuseReport, ChatAbuseType, ChatChannelSummary } from "#/domain/records/chat";
import { isProApp } from "#/platform/build/client";
import type { ChatChannel, ChatClient, ChatMessage, MessagePage } from "#/platform/chat/types";
import { device } from "#/platform/device/device";
import type { Rows } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { json, request } from "../../api/request";
import { SharedApi } from "../../api/SharedApi";
import type { Draft } from "./state";

/** The sid of the channel. */
type About = { sid: string };

/**
 * In `readOlderPage`, `before` is the index of the oldest message held when the page was asked
 * for. With rows 13 down to 4 in the store it is 4, and the page holds what precedes that message.
 */
export const ChatActions = {
  setChatClient: createAction<ChatClient>("SET_CHAT_CLIENT"),
  setTwilioRawChannels: createAction<ChatChannel[]>("SET_TWILIO_RAW_CHANNELS"),
  /** Of these channels. The others stay. */
  setChannels: createAction<ChatChannelSummary[]>("SET_CHANNELS"),
  setDraft: createAction<Draft & About>("SET_CHAT_DRAFT"),
  readNewestPage: createAction<{ page: MessagePage } & About>("CHAT_NEWEST_PAGE"),
  readOlderPage: createAction<{ page: MessagePage; before: number } & About>("CHAT_OLDER_PAGE"),
  addMessage: createAction<{ message: ChatMessage } & About>("CHAT_MESSAGE_ADDED"),

  getToken: request(
    "GET_CHAT_TOKEN",
    (userId: number): Call<{ token?: string | null }> => ({
      chatService: true,
      endpoint: path`chat/token/${userId}`,
      query: { push: device.os === "ios" ? "apn" : "fcm", app: isProApp ? "pro" : "book" },
      headers: json,
    }),
  ),

  /** Finds the channel with this user. The servers open it if there is none. */
  getChannelSid: request(
    "GET_CHANNEL_SID",
    (userId: number | string): Call<{ channelSid?: string | null }> => ({
      chatService: true,
      endpoint: path`chat/user/${userId}`,
      headers: json,
    }),
  ),

  getChatAbuseTypes: request(
    "GET_CHAT_ABUSE_TYPE",
    (): Call<{ ChatAbuseType?: ChatAbuseType[] | null }> => ({ endpoint: "types", headers: json }),
  ),

  reportChatAbuse: request(
    "REPORT_CHAT_ABUSE",
    (body: ChatAbuseReport): Call => ({
      endpoint: "chat/abuse_report",
      method: "POST",
      headers: json,
      body,
    }),
  ),
};

/**
 * The search text also goes into the payload as `about`, so that whoever hears the answer can tell
 * which text it belongs to. At most 100 rows are asked for.
 */
export const ChatSharedActions = {
  /** Searches the user's channels by the name of the partner. */
  getFilteredChannels: SharedApi.get(
    "GET_FILTERED_CHANNELS",
    (q: string): Call<Rows<{ channelSid: string }>, { about: string }> => ({
      endpoint: "me/chat_targets",
      query: { q, limit: 100 },
      payload: { about: q },
    }),
  ),
};
