import { listConversations } from "#/domain/chat/channels";
import { twilioPageSize } from "#/domain/constants/chat";
import type { ChatChannel } from "#/platform/chat/types";
import { type ApiResult, nothingToAsk } from "../../api/call";
import { noAnswer } from "../../api/exchange";
import { ChatActions } from "./actions";
import { findChannels, readChannels, readNewestPage, updateChannel } from "./channels";
import { pause } from "./pause";
import { getChatClient } from "./startChat";
import type { ChatState, ChatThunk } from "./state";

export const unreachable = () => ({ type: "", ...noAnswer() });

/** Brings the inbox up to date, and fetches the latest conversation in advance. */
export const loadInbox = (): ChatThunk<Promise<ApiResult>> => async (dispatch, getState) => {
  const client = await dispatch(getChatClient());
  if (!client) return unreachable();
  const result = await dispatch(readChannels(client)).then(() => nothingToAsk, unreachable);
  const { channels, twilioRawChannels } = getState().chat;
  const latest = twilioRawChannels[listConversations(channels)[0]?.channelSid ?? ""];
  if (latest) dispatch(readConversation(latest)).catch(console.error);
  return result;
};

/** A push can name anything, such as "constructor". */
export function heldChannel({ twilioRawChannels }: ChatState, sid = ""): ChatChannel | undefined {
  const held = twilioRawChannels[sid];
  return held?.sid === sid ? held : undefined;
}

/**
 * One that was just created can reach the client a moment late. Null if the user has no such conversation,
 * and undefined if the chat can't be reached.
 */
export const findChannel =
  (sid: string): ChatThunk<Promise<ChatChannel | null | undefined>> =>
  async (dispatch, getState) => {
    const client = await dispatch(getChatClient());
    if (!client) return undefined;
    for (let tries = 0; tries < 10; tries++) {
      if (tries > 0) await pause();
      if (!heldChannel(getState().chat, sid)) await dispatch(findChannels(client));
      const channel = heldChannel(getState().chat, sid);
      if (channel) return channel;
    }
    return null;
  };

/** Brings a conversation that opens up to date. Returns how many messages were unread until then. */
export const readConversation =
  (channel: ChatChannel): ChatThunk<Promise<number>> =>
  async (dispatch, getState) => {
    const { channels, storedMessages } = getState().chat;
    if (!storedMessages[channel.sid]) await dispatch(readNewestPage(channel));
    // It also brings what was written during the first load.
    const summary = await dispatch(updateChannel(channel));
    // What the screen shows is read at once.
    return (channels[channel.sid] ?? summary)?.unconsumedMessageCount ?? 0;
  };

export const readOlderPage =
  (channel: ChatChannel): ChatThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { sid } = channel;
    const before = getState().chat.storedMessages[sid]?.rows.at(-1)?.index;
    const page = await channel.getMessages(twilioPageSize, before);
    if (before !== undefined) dispatch(ChatActions.readOlderPage({ sid, page, before }));
  };

export const markRead =
  (channel: ChatChannel, index: number): ChatThunk<Promise<void>> =>
  async (dispatch) => {
    await channel.markRead(index);
    await dispatch(updateChannel(channel));
  };
