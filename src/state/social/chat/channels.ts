import { summarize } from "#/domain/chat/channels";
import { twilioPageSize } from "#/domain/constants/chat";
import type { ChatChannelSummary } from "#/domain/records/chat";
import type { ChatChannel, ChatClient } from "#/platform/chat/types";
import { ChatActions } from "./actions";
import type { ChatState, ChatThunk } from "./state";

/** No page is longer. */
export const MOST = 100;

/** Their messages reach the store. */
const followed = new WeakSet<ChatChannel>();

/** The channels of the user. From now on the store hears of their messages. */
export const findChannels =
  (client: ChatClient): ChatThunk<Promise<ChatChannel[]>> =>
  async (dispatch, getState) => {
    const channels = await client.getChannels();
    // After a sign-out they are somebody else's.
    if (getState().chat.chatClient !== client) return [];
    dispatch(ChatActions.setTwilioRawChannels(channels));
    for (const channel of channels) {
      if (followed.has(channel)) continue;
      followed.add(channel);
      channel.onMessageAdded((message) => {
        dispatch(ChatActions.addMessage({ sid: channel.sid, message }));
        dispatch(updateChannel(channel)).catch(console.error);
      });
    }
    return channels;
  };

/** Brings all conversations up to date: those of the inbox, and what was shown of them. */
export const readChannels =
  (client: ChatClient): ChatThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const channels = await dispatch(findChannels(client));
    const read = await Promise.allSettled(
      channels.map((channel) => dispatch(readChannel(channel))),
    );
    if (getState().chat.chatClient !== client) return;
    const summaries = read.flatMap((one) => (one.status === "fulfilled" ? (one.value ?? []) : []));
    dispatch(ChatActions.setChannels(summaries));
    const failure = read.find(({ status }) => status === "rejected");
    if (failure) throw (failure as PromiseRejectedResult).reason;
  };

/** The same for one conversation. */
export const updateChannel =
  (channel: ChatChannel): ChatThunk<Promise<ChatChannelSummary | null>> =>
  async (dispatch) => {
    const summary = await dispatch(readChannel(channel));
    if (summary) dispatch(ChatActions.setChannels([summary]));
    return summary;
  };

/** Who asked last about a channel. An answer that comes later than it should is no news. */
const askedLast = new WeakMap<ChatChannel, object>();

const readChannel =
  (channel: ChatChannel): ChatThunk<Promise<ChatChannelSummary | null>> =>
  async (dispatch, getState) => {
    const turn = {};
    askedLast.set(channel, turn);
    const myId = String(getState().me.id);
    const [page, lastRead] = await Promise.all([channel.getMessages(1), channel.getLastRead()]);
    const newest = page.messages.at(-1);
    const held = getState().chat.storedMessages[channel.sid];
    if (held && newest && newest.index > (held.rows[0]?.index ?? -1)) {
      await dispatch(readNewestPage(channel));
    }
    const isNews = isHeld(getState().chat, channel) && askedLast.get(channel) === turn;
    return isNews ? summarize(channel, newest, lastRead, myId) : null;
  };

/** After a sign-out, and with a new client, it is no longer. */
const isHeld = ({ twilioRawChannels }: ChatState, channel: ChatChannel) =>
  twilioRawChannels[channel.sid] === channel;

/** With everything that is new, which can be more than a page. */
export const readNewestPage =
  (channel: ChatChannel): ChatThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const [page, lastRead] = await Promise.all([
      channel.getMessages(twilioPageSize),
      channel.getLastRead(),
    ]);
    const first = page.messages[0]?.index ?? 0;
    const unread = Math.min(first - lastRead - 1, MOST);
    const older = unread > 0 ? await channel.getMessages(unread, first) : null;
    if (!isHeld(getState().chat, channel)) return;
    dispatch(
      ChatActions.readNewestPage({
        sid: channel.sid,
        page: older ? { ...older, messages: [...older.messages, ...page.messages] } : page,
      }),
    );
  };
