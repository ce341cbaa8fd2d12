/*
 * Runs the chat of one user against the sandbox servers, over a real connection that can be cut.
 * All tests share one store and one conversation, and each builds on the messages that the earlier
 * ones left, so their order matters. The partner writes through the control endpoints of the
 * sandbox, and the tests then watch the store until the news has arrived.
 */
import { waitFor } from "@testing-library/react-native";
import { WebSocket } from "ws";
import { shouldShowUnreadDot } from "#/domain/chat/channels";
import { settings } from "#/platform/build/configuration";
import { startSandbox } from "../../../../sandbox/inUnitTests";
import { isSuccess } from "../../api/call";
import { signOut } from "../../signOut";
import { createAppStore } from "../../store";
import { WorkerActions } from "../../worker/actions";
import { ChatActions } from "./actions";
import { findChannel, markRead, readConversation, readOlderPage } from "./conversation";
import { sendDraft } from "./sending";
import { startChat } from "./startChat";

// Has to be in place before `beforeAll` signs in, since from then on something may open a socket.
Object.assign(globalThis, { WebSocket });

const sid = "CH101x201";
const [ana, dana] = [101, 201];

let stop: () => void;
const { dispatch, getState, subscribe } = createAppStore();
/**
 * The newest comes first.
 */
const texts = () => getState().chat.storedMessages[sid]?.rows.map(({ body }) => body);
const unread = () => getState().chat.channels[sid]?.unconsumedMessageCount;

const tell = (path: string, body: object) =>
  fetch(new URL(`/control/chats/${path}`, settings.API_URL), {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(body),
  });
const write = (text: string) => tell("write", { fromUserId: dana, toUserId: ana, text });
const cutOff = (isCutOff: boolean) => tell("cut-off", { email: "ana@example.com", isCutOff });

/**
 * Does what a screen does when it opens: finds the channel, then loads its messages and summary.
 */
async function open() {
  const channel = await dispatch(findChannel(sid));
  if (!channel) throw new Error("There is no such channel.");
  await dispatch(readConversation(channel));
  return channel;
}

beforeAll(async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  jest.spyOn(console, "error").mockImplementation(() => {});
  stop = await startSandbox(["network"]);
  await dispatch(WorkerActions.login("ana@example.com", "password"));
});
afterAll(async () => {
  await dispatch(signOut());
  stop();
});

// No conversation has been opened yet, so the count can't come from stored messages.
test("the dot speaks for all conversations from the start on", async () => {
  await dispatch(startChat());
  await waitFor(() => expect(unread()).toBe(2));
  expect(shouldShowUnreadDot(getState().chat.channels)).toBe(true);
});

test("what was written while the phone was cut off can be read afterwards, once each and in order", async () => {
  const channel = await open();
  expect(texts()).toHaveLength(10);
  // The conversation starts with 14 messages, so 13 is the index of the newest.
  await dispatch(markRead(channel, 13));
  expect(unread()).toBe(0);
  const own = getState().chat.storedMessages[sid]?.rows.find((row) => row.authorId === `${ana}`);
  // Says that this text may already have been sent after the given index. One less than the index
  // of an own message makes that message count as the sent one, so the draft is emptied later on.
  const doubt = { text: own?.body ?? "", after: (own?.index ?? 0) - 1 };
  dispatch(ChatActions.setDraft({ sid, text: doubt.text, doubt }));

  await cutOff(true);
  const missed = Array.from({ length: 13 }, (_, i) => `Message ${i}`);
  for (const text of missed) await write(text);
  expect(texts()).toHaveLength(10);
  await cutOff(false);

  await waitFor(() => expect(unread()).toBe(13), { timeout: 5000 });
  expect(getState().chat.drafts[sid]).toEqual({ text: "" });
  // The newest page holds messages 17 to 26. The last one read was 13, so 17 - 13 - 1 = 3 more are
  // fetched, and the 13 new ones join the 10 held.
  expect(texts()).toHaveLength(23);
  expect(texts()?.slice(0, 14)).toEqual([...missed.reverse(), "Please bring your own knife."]);
  await dispatch(readOlderPage(channel));
  // Only messages 0 to 3 were left to load.
  expect(texts()).toHaveLength(27);
});

// The event and the reads that follow bring the same message, which must still take up a single
// row.
test("a message that arrives shows once, also when it came during the first load", async () => {
  const channel = await open();
  await write("Are you there?");
  await waitFor(() => expect(texts()?.[0]).toBe("Are you there?"));
  await dispatch(readConversation(channel));
  expect(texts()?.filter((text) => text === "Are you there?")).toHaveLength(1);
});

// A refused text returns to the draft, ahead of what was typed meanwhile. One that arrived must
// not return, even though its answer was lost.
test.each([
  ["is refused", "refuse", "I'm late.\nSorry"],
  ["arrives and loses its answer", "lose answer", "Sorry"],
])("of a message that %s nothing typed gets lost or sent twice", async (_name, fault, left) => {
  await open();
  await tell("fault", { fault });
  dispatch(ChatActions.setDraft({ sid, text: " I'm late. " }));
  // Types on at the moment when sending empties the draft. It unsubscribes first, so that this
  // happens once.
  const typeOn = subscribe(() => {
    if (getState().chat.drafts[sid]?.text !== "") return;
    typeOn();
    dispatch(ChatActions.setDraft({ sid, text: "Sorry" }));
  });
  expect(isSuccess(await dispatch(sendDraft(sid)))).toBe(fault === "lose answer");
  expect(getState().chat.drafts[sid]?.text).toBe(left);
  await waitFor(() =>
    expect(texts()?.filter((text) => text === "I'm late.")).toHaveLength(
      fault === "lose answer" ? 1 : 0,
    ),
  );
});
