import type { ChatClient } from "#/platform/chat/types";
import { whenIdle } from "#/platform/startUp/whenIdle";
import { currentSession } from "../../session";
import { readChannels } from "./channels";
import { fetchChatToken, openChat } from "./openChat";
import { pause } from "./pause";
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
  if (current && (await dispatch(refreshToken(current))) !== "refused") return current;
  const open = async () => dispatch(openChat(await dispatch(fetchChatToken())));
  const client = (await open()) ?? (await pause().then(open));
  if (!client) return null;
  void current?.shutDown();

  const read = onceForAll(async () => {
    for (const sid of Object.keys(getState().chat.drafts)) dispatch(settleDoubt(sid));
    await dispatch(readChannels(client)).catch(console.error);
  });
  client.onChannelJoined(read);
  // What was written in the meantime has raised no event.
  client.onConnected(read);
  client.onTokenNeeded(onceForAll(() => dispatch(renewToken(client))));
  read();
  return client;
};

/**
 * Runs once for all who ask at the same time, as the client does at its start for every channel. Who asks
 * during a run is served by one more.
 */
function onceForAll(run: () => Promise<void>) {
  let isRunning = false;
  let isAsked = false;
  return async () => {
    isAsked = true;
    if (isRunning) return;
    isRunning = true;
    while (isAsked) {
      await whenIdle();
      isAsked = false;
      await run();
    }
    isRunning = false;
  };
}

const LONGEST_WAIT_MS = 60_000;

/** Tries until the service takes a token, and waits longer each time: all phones may be doing the same. */
const renewToken =
  (client: ChatClient): ChatThunk<Promise<void>> =>
  async (dispatch, getState) => {
    for (let wait = 1000; getState().chat.chatClient === client; wait *= 2) {
      if ((await dispatch(refreshToken(client))) === "taken") return;
      await new Promise((done) => setTimeout(done, Math.min(wait, LONGEST_WAIT_MS)));
    }
  };

/** Whether the client goes on with a fresh one. Without a network there is none. */
const refreshToken =
  (client: ChatClient): ChatThunk<Promise<"taken" | "refused" | "none">> =>
  async (dispatch) => {
    const token = await dispatch(fetchChatToken());
    if (!token) return "none";
    return client.updateToken(token).then(
      () => "taken",
      () => "refused",
    );
  };
