import { connectToChat } from "#/platform/chat/connectToChat";
import type { ChatClient } from "#/platform/chat/types";
import { isSuccess } from "../../api/call";
import { atMost } from "../../atMost";
import type { Thunk } from "../../dispatch";
import { currentSession } from "../../session";
import { ChatActions } from "./actions";
import type { ChatThunk } from "./state";

/** A token for the hosted chat, or an empty text if there is none to be had. */
export const fetchChatToken = (): ChatThunk<Promise<string>> => async (dispatch, getState) => {
  const { id } = getState().me;
  if (!id) return "";
  const result = await dispatch(ChatActions.getToken(id));
  return (isSuccess(result) && result.response.token) || "";
};

/**
 * Connects to the chat and puts the client into the store. Null if that fails. The client ends with
 * the session, so that the next person on this phone sees and hears nothing of this one.
 */
export const openChat =
  (token: string): Thunk<Promise<ChatClient | null>> =>
  async (dispatch) => {
    const session = currentSession();
    const client = await connectToChat(token);
    if (!client) return null;
    if (session.aborted) {
      void client.shutDown();
      return null;
    }
    session.addEventListener("abort", () => void leave(client), { once: true });
    dispatch(ChatActions.setChatClient(client));
    return client;
  };

const PUSHES_MAY_TAKE_MS = 10_000;

async function leave(client: ChatClient) {
  await atMost(PUSHES_MAY_TAKE_MS, client.endPushes()).catch(console.error);
  await client.shutDown();
}
