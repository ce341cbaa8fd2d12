import type { ChatClient } from "#/platform/chat/types";
import type { Dispatch, Thunk } from "../../dispatch";
import { ChatActions } from "./actions";
import { fetchChatToken, openChat } from "./openChat";

/**
 * Connects this user to the chat. A client that still works is kept, since a new one would interrupt
 * an open conversation.
 */
export const startChat =
  (userId: number, current: ChatClient | undefined): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (current && (await refreshToken(dispatch, userId, current))) return;
    dispatch(ChatActions.setIsFetchingChatClient());
    const client = (await connect(dispatch, userId)) ?? (await connect(dispatch, userId));
    if (!client) return;
    void current?.shutDown();
    const refresh = () => refreshToken(dispatch, userId, client);
    client.onTokenAboutToExpire(refresh);
    client.onConnectionStateChanged((state) => state !== "connected" && refresh());
    checkUnread(dispatch, client).catch(console.error);
  };

const connect = async (dispatch: Dispatch, userId: number) =>
  dispatch(openChat(await dispatch(fetchChatToken(userId))));

/** Whether the client goes on with it. */
async function refreshToken(dispatch: Dispatch, userId: number, client: ChatClient) {
  const token = await dispatch(fetchChatToken(userId));
  // Without a network the client connects again by itself.
  if (!token) return true;
  return client.updateToken(token).then(
    () => true,
    () => false,
  );
}

/** Only ever lights the dot. The inbox and the conversations put it out. */
async function checkUnread(dispatch: Dispatch, client: ChatClient) {
  const channels = await client.getChannels();
  dispatch(
    ChatActions.setTwilioRawChannels(
      Object.fromEntries(channels.map((channel) => [channel.sid, channel])),
    ),
  );
  const counts = await Promise.all(channels.map((channel) => channel.getUnreadCount()));
  if (counts.some((count) => count > 0)) dispatch(ChatActions.setChatUnreadDot(true));
}
