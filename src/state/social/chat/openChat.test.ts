import { connectToChat } from "#/platform/chat/connectToChat";
import type { ChatClient } from "#/platform/chat/types";
import { setAuthToken } from "../../session";
import { signOut } from "../../signOut";
import { createAppStore } from "../../store";
import { ChatActions } from "./actions";
import { openChat } from "./openChat";

jest.mock("#/platform/chat/connectToChat");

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
  let connect = (_client: ChatClient) => {};
  jest.mocked(connectToChat).mockReturnValue(new Promise((done) => (connect = done)));
  const { dispatch, getState } = createAppStore();
  const opened = dispatch(openChat("token"));
  await dispatch(signOut());
  connect(client);
  expect(await opened).toBeNull();
  expect(getState().chat.chatClient).toBeUndefined();
  expect(client.shutDown).toHaveBeenCalledTimes(1);
});
