import { getReceiverId } from "#/domain/chat/channels";
import { isProApp } from "#/platform/build/client";
import { strings } from "#/strings/tableB";
import { type ApiResult, nothingToAsk } from "../../api/call";
import { noAnswer } from "../../api/exchange";
import { ChatActions } from "./actions";
import { MOST, updateChannel } from "./channels";
import { pause } from "./pause";
import type { ChatThunk, SentMessage } from "./state";

const draftOf =
  (sid: string): ChatThunk<string> =>
  (_dispatch, getState) =>
    getState().chat.drafts[sid]?.text ?? "";

/**
 * Sends what stands in the composer, and empties it. What could not be sent comes back, before anything
 * typed since.
 */
export const sendDraft =
  (sid: string): ChatThunk<Promise<ApiResult>> =>
  async (dispatch, getState) => {
    const refused = { type: "", ...noAnswer(), error: strings.message_not_sent };
    if (!(await dispatch(settleDoubt(sid)))) return refused;
    const text = dispatch(draftOf(sid)).trim();
    // The last try had succeeded.
    if (!text) return nothingToAsk;

    const { chat, me } = getState();
    const channel = chat.twilioRawChannels[sid];
    if (!channel) return refused;
    const sent = { text, after: chat.storedMessages[sid]?.rows[0]?.index ?? -1 };
    dispatch(ChatActions.setDraft({ sid, text: "", isSending: true }));
    const isThere = await channel
      .send(text, {
        AppName: isProApp ? "work-app" : "book-app",
        ToUserId: getReceiverId(channel, String(me.id)),
      })
      .then(
        () => true,
        () => dispatch(hasArrived(sid, sent)),
      );
    const since = dispatch(draftOf(sid));
    dispatch(
      ChatActions.setDraft({
        sid,
        text: isThere ? since : [text, since].filter(Boolean).join("\n"),
        doubt: isThere === undefined ? sent : undefined,
        isSending: false,
      }),
    );
    return isThere ? nothingToAsk : refused;
  };

/** Whether the partner can read this message. Undefined while the chat can't be asked. */
const hasArrived =
  (sid: string, { text, after }: SentMessage): ChatThunk<Promise<boolean | undefined>> =>
  async (dispatch, getState) => {
    // Without a network one try can take 20 seconds.
    for (const end = Date.now() + 5000; Date.now() < end; await pause()) {
      const { chat, me } = getState();
      // The partner may have written a lot since.
      const channel = chat.twilioRawChannels[sid];
      const page = await channel?.getMessages(MOST).catch(() => null);
      const isIt = (one: { author: string; body: string; index: number }) =>
        one.author === String(me.id) && one.body === text && one.index > after;
      if (!channel || !page) continue;
      // What was read here raises no event any more.
      dispatch(updateChannel(channel)).catch(console.error);
      return page.messages.some(isIt);
    }
  };

/** Takes out of the composer what had arrived after all. False while nobody knows. */
export const settleDoubt =
  (sid: string): ChatThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const doubt = getState().chat.drafts[sid]?.doubt;
    if (!doubt) return true;
    const isThere = await dispatch(hasArrived(sid, doubt));
    if (isThere === undefined) return false;
    const text = dispatch(draftOf(sid));
    const hasIt = isThere && text.startsWith(doubt.text);
    dispatch(
      ChatActions.setDraft({
        sid,
        text: hasIt ? text.slice(doubt.text.length).trim() : text,
        doubt: undefined,
      }),
    );
    return true;
  };
