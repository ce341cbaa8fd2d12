import { createAction } from "@reduxjs/toolkit";
import type { ChatAbuseReport, ChatAbuseType } from "#/domain/records/chat";
import { isProApp } from "#/platform/build/client";
import type { ChatClient } from "#/platform/chat/types";
import { device } from "#/platform/device/device";
import type { Rows } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { json, request } from "../../api/request";
import { SharedApi } from "../../api/SharedApi";
import { setterOf } from "../../setter";
import type { ChatState } from "./state";

const field = setterOf<ChatState>();

/** Those of a table replace it whole: change a copy of the one in the store. */
export const chatSetters = {
  setChannels: field("SET_CHANNELS", "channels"),
  setTwilioRawChannels: field("SET_TWILIO_RAW_CHANNELS", "twilioRawChannels"),
  setMessages: field("SET_MESSAGES", "storedMessages"),
  setPaginators: field("SET_PAGINATORS", "paginators"),
  setChatUnreadDot: field("SET_CHAT_UNREAD_DOT", "isUnreadDotVisible"),
};

export const ChatActions = {
  ...chatSetters,

  setIsFetchingChatClient: createAction("SET_IS_FETCHING_CHAT_CLIENT"),
  setChatClient: createAction("SET_CHAT_CLIENT", (chatClient: ChatClient) => ({
    payload: { chatClient },
  })),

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

export const ChatSharedActions = {
  /** Searches the user's channels by the name of the partner. */
  getFilteredChannels: SharedApi.get(
    "GET_FILTERED_CHANNELS",
    (query: { q?: string; limit?: number } = {}): Call<Rows<{ channelSid: string }>> => ({
      endpoint: "me/chat_targets",
      query,
    }),
  ),
};
