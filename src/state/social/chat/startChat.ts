import type { ChatClient } from "#/platform/chat/types";
import { whenIdle } from "#/platform/startUp/whenIdle";
import { currentSession } from "../../session";
import { readChannels } from "./channels";
import { fetchChatToken, openChat } from "./openChat";
import { settleDoubt } from "./sending";
import type { ChatThunk } from "./state";

/** Who asks while the chat starts gets the same client. */
const starts = new WeakMap<AbortSignal, Promise<ChatClient | null>>();

/**
 * Connects the user to the chat. A client that still works is kept, since a new one would interrupt an
 * open conversation. Null if the chat can't be reached.
 */
export const startChat = (): ChatThunk<Promise<ChatClient | null>> => (dispatch) => {
  const session = currentSession();
  const start =
    starts.get(session) ??
    dispatch(connect)
      .catch(fail)
      .finally(() => starts.delete(session));
  starts.set(session, start);
  return start;
};

function fail(reason: unknown) {
  console.error(reason);
  return null;
}

/** The client in use, or else a new one. */
export const getChatClient =
  (): ChatThunk<Promise<ChatClient | null>> => async (dispatch, getState) =>
    getState().chat.chatClient ?? dispatch(startChat());

const connect: ChatThunk<Promise<ChatClient | null>> = async (dispatch, getState) => {
  const current = getState().chat.chatClient;
  if (current && (await dispatch(refreshToken(current)))) return current;
  const open = async () => dispatch(openChat(await dispatch(fetchChatToken())));
  const client = (await open()) ?? (await open());
  if (!client) return null;
  void current?.shutDown();

  const refresh = () => dispatch(refreshToken(client));
  const read = () => {
    for (const sid of Object.keys(getState().chat.drafts)) dispatch(settleDoubt(sid));
    return dispatch(readChannels(client)).catch(console.error);
  };
  client.onTokenAboutToExpire(refresh);
  client.onChannelJoined(read);
  // What was written in the meantime has raised no event.
  client.onConnectionStateChanged((state) => (state === "connected" ? read() : refresh()));
  whenIdle().then(read);
  return client;
};

/** Whether the client goes on with it. */
const refreshToken =
  (client: ChatClient): ChatThunk<Promise<boolean>> =>
  async (dispatch) => {
    const token = await dispatch(fetchChatToken());
    // Without a network the client connects again by itself.
    if (!token) return true;
    return client.updateToken(token).then(
      () => true,
      () => false,
    );
  };
