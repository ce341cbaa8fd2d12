import { createAction } from "@reduxjs/toolkit";
import type {
  ChatAbuseReport,
  ChatAbuseType,
  ChatChannelSummary,
  ChatMessageRow,
} from "#/domain/records/chat";
import { isProApp } from "#/platform/build/client";
import type { ChatChannel, ChatClient, MessagePage } from "#/platform/chat/types";
import { device } from "#/platform/device/device";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { json, request } from "../../api/request";
import { SharedApi } from "../../api/SharedApi";

/** By the sid of the channel. */
export type ByChannel<Value> = Record<string, Value>;

export const ChatActions = {
  setIsFetchingChatClient: createAction("SET_IS_FETCHING_CHAT_CLIENT"),
  setChatClient: createAction("SET_CHAT_CLIENT", (chatClient: ChatClient) => ({
    payload: { chatClient },
  })),

  /** Each of these replaces the whole table: change a copy of the one in the store. */
  setChannels: createAction("SET_CHANNELS", (channels: ByChannel<ChatChannelSummary>) => ({
    payload: { channels },
  })),
  setTwilioRawChannels: createAction(
    "SET_TWILIO_RAW_CHANNELS",
    (twilioRawChannels: ByChannel<ChatChannel>) => ({ payload: { twilioRawChannels } }),
  ),
  setMessages: createAction("SET_MESSAGES", (storedMessages: ByChannel<ChatMessageRow[]>) => ({
    payload: { storedMessages },
  })),
  setPaginators: createAction("SET_PAGINATORS", (paginators: ByChannel<MessagePage>) => ({
    payload: { paginators },
  })),

  setChatUnreadDot: createAction("SET_CHAT_UNREAD_DOT", (isUnreadDotVisible: boolean) => ({
    payload: { isUnreadDotVisible },
  })),

  getToken: request(
    "GET_CHAT_TOKEN",
    (userId: number): Call<{ token?: string }> => ({
      chatService: true,
      endpoint: path`chat/token/${userId}`,
      query: { push: device.os === "ios" ? "apn" : "fcm", app: isProApp ? "pro" : "book" },
      headers: json,
    }),
  ),

  /** Finds the channel with this user. The servers open it if there is none. */
  getChannelSid: request(
    "GET_CHANNEL_SID",
    (userId: number | string): Call<{ channelSid?: string }> => ({
      chatService: true,
      endpoint: path`chat/user/${userId}`,
      headers: json,
    }),
  ),

  getChatAbuseTypes: request(
    "GET_CHAT_ABUSE_TYPE",
    (): Call<{ ChatAbuseType?: ChatAbuseType[] }> => ({ endpoint: "types", headers: json }),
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
    (query: { q?: string; limit?: number } = {}): Call<{ rows?: { channelSid: string }[] }> => ({
      endpoint: "me/chat_targets",
      query,
    }),
  ),
};
