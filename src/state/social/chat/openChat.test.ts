import { waitFor } from "@testing-library/react-native";
import { connectToChat } from "#/platform/chat/connectToChat";
import type { ChatChannel, ChatClient } from "#/platform/chat/types";
import { setAuthToken } from "../../session";
import { signOut } from "../../signOut";
import { createAppStore } from "../../store";
import type { LoginRecord } from "../../worker/account/loginRecord";
import { SignInActions } from "../../worker/account/signIn";
import { ChatActions } from "./actions";
import { findChannel, readConversation } from "./conversation";
import { openChat } from "./openChat";
import { sendDraft } from "./sending";
import { startChat } from "./startChat";

// Replaces the module by automatic mocks. Jest lifts this above the imports, so the chat code gets
// the mock too.
jest.mock("#/platform/chat/connectToChat");

/**
 * Has just the two methods that a sign-out calls. Tests that read channels spread it and add the
 * rest.
 */
const client = {
  endPushes: jest.fn(async () => {}),
  shutDown: jest.fn(async () => {}),
} as Partial<ChatClient> as ChatClient;

beforeEach(async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  jest.spyOn(globalThis, "fetch").mockImplementation(async () => new Response("{}"));
  jest.mocked(connectToChat).mockResolvedValue(client);
  await setAuthToken("token");
});

test("a sign-out ends the chat and its pushes, and leaves nothing of it in the store", async () => {
  const { dispatch, getState } = createAppStore();
  // Compared as a whole at the end, so a client, channel or draft that outlives the sign-out fails
  // the test.
  const before = getState().chat;
  await dispatch(openChat("token"));
  dispatch(ChatActions.setDraft({ sid: "CH1", text: "Hi" }));
  expect(getState().chat.chatClient).toBe(client);

  await dispatch(signOut());
  expect(getState().chat).toEqual(before);
  expect(client.endPushes).toHaveBeenCalledTimes(1);
  expect(client.shutDown).toHaveBeenCalledTimes(1);
});

test("a chat that connects after the sign-out never reaches the next user", async () => {
  // Keeps the connection pending until the test resolves it, which here happens after the sign-out
  // is complete.
  let connect = (_client: ChatClient) => {};
  jest.mocked(connectToChat).mockReturnValue(new Promise((done) => (connect = done)));
  const { dispatch, getState } = createAppStore();
  const opened = dispatch(openChat("token"));
  await dispatch(signOut());
  connect(client);
  expect(await opened).toBeNull();
  expect(getState().chat.chatClient).toBeUndefined();
  // The late client has to be shut down as well as ignored, or it would stay connected for the
  // user who left.
  expect(client.shutDown).toHaveBeenCalledTimes(1);
});

test("with a new client an open conversation goes on, and its draft stays", async () => {
  const message = { sid: "M7", index: 7, body: "Hi", author: "2", timestamp: new Date() };
  const messages = [message];
  // Each call makes a new channel object with the same sid, as a new client would. The messages
  // are shared, so both clients see one conversation.
  const connectTo = (send: () => Promise<void>, updateToken: () => Promise<void>) => {
    const channel: ChatChannel = {
      sid: "CH1",
      friendlyName: "1:2",
      getMessages: async () => ({ messages: [...messages], hasOlder: true }),
      getLastRead: async () => 7,
      markRead: async () => {},
      send,
      onMessageAdded: () => {},
    };
    // No event ever fires, so the store learns of messages only by reading them.
    const on = () => {};
    jest.mocked(connectToChat).mockResolvedValue({
      ...client,
      updateToken,
      getChannels: async () => [channel],
      onChannelJoined: on,
      onConnected: on,
      onTokenNeeded: on,
    });
  };
  jest.spyOn(globalThis, "fetch").mockImplementation(async () => Response.json({ token: "chat" }));
  const { dispatch, getState } = createAppStore();
  dispatch(SignInActions.setUserData({}, { id: 1 } as LoginRecord));

  const sentByOld = jest.fn(async () => {});
  // The old client can't take a fresh token, which forces `startChat` to connect a new one.
  connectTo(sentByOld, () => Promise.reject(new Error("This client is dead.")));
  const channel = await dispatch(findChannel("CH1"));
  if (channel) await dispatch(readConversation(channel));
  dispatch(ChatActions.setDraft({ sid: "CH1", text: "On my way" }));

  const sentByNew = jest.fn(async () => {});
  connectTo(sentByNew, async () => {});
  await dispatch(startChat());
  // Compares the objects, not the sids: sending must go through the channel of the new client.
  await waitFor(() => expect(getState().chat.twilioRawChannels.CH1).not.toBe(channel));
  // Both clients delivered message 7, and it still has one row.
  expect(getState().chat.storedMessages.CH1?.rows).toHaveLength(1);
  expect(getState().chat.drafts.CH1?.text).toBe("On my way");
  await dispatch(sendDraft("CH1"));
  expect([sentByOld, sentByNew].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);

  // The client doesn't tell of a message that was read before its event came.
  sentByNew.mockImplementationOnce(async () => {
    // The message is there although the sending fails, so only another read can show that it
    // arrived.
    messages.push({ ...message, sid: "M8", index: 8, body: "I'm here", author: "1" });
    throw new Error("The answer was lost.");
  });
  dispatch(ChatActions.setDraft({ sid: "CH1", text: "I'm here" }));
  await dispatch(sendDraft("CH1"));
  await waitFor(() => expect(getState().chat.storedMessages.CH1?.rows[0]?.body).toBe("I'm here"));
});

// Many events at the start must lead to one reading, and a failing token update must not be
// repeated at once.
test("a start reads the conversations once, and a refused token is no reason to hurry", async () => {
  const tokens = jest.spyOn(globalThis, "fetch");
  tokens.mockImplementation(async () => Response.json({ token: "chat" }));
  const getChannels = jest.fn(async () => []);
  // Takes the listener that the chat registers, so that the test can ask for a token when it
  // likes.
  let refuse = () => {};
  jest.mocked(connectToChat).mockResolvedValue({
    ...client,
    getChannels,
    updateToken: () => Promise.reject(new Error("This token is refused.")),
    // Reports 40 joined channels during the registration itself. Reading for each of them would
    // call `getChannels` 40 times.
    onChannelJoined: (listener) => Array.from({ length: 40 }, listener),
    onConnected: () => {},
    onTokenNeeded: (listener) => (refuse = listener),
  });
  const { dispatch } = createAppStore();
  dispatch(SignInActions.setUserData({}, { id: 1 } as LoginRecord));
  await dispatch(startChat());
  await waitFor(() => expect(getChannels).toHaveBeenCalled());

  // Forgets the calls made by the start but keeps the implementation, so the count below covers
  // the refusal alone.
  tokens.mockClear();
  refuse();
  // Leaves time for a hasty second attempt to show up in the counts.
  await new Promise((done) => setTimeout(done, 300));
  expect(tokens).toHaveBeenCalledTimes(1);
  expect(getChannels).toHaveBeenCalledTimes(1);
  await dispatch(signOut());
});
