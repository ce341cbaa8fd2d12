/*
 * Runs the chat client against a sandbox server, with two signed-in users in each test. A login
 * gives a user id, the id is traded for a chat token, and the token opens the client; ask calls
 * the chat's HTTP paths under the same login. What one user does is checked at the other's end, so
 * the listener is set up before the action that triggers it.
 */
import { WebSocket } from "ws";
import { connectToSandboxChat } from "../src/platform/chat/sandboxChat";
import type { ChatMessage } from "../src/platform/chat/types";
import { expect, test } from "./test";

test.use({ stories: ["network"] });

// Browsers and phones have it.
Object.assign(globalThis, { WebSocket });

/** Signs in and connects to the chat, as the apps do. */
async function enter(origin: string, email: string) {
  const app = email.startsWith("dana") ? "book-app" : "work-app";
  const headers = { "Content-Type": "application/json", "X-Kelvo-Client": app, Authorization: "" };
  const body = JSON.stringify({ email, password: "password" });
  const login = await fetch(`${origin}/api/login`, { method: "POST", headers, body });
  // ask closes over this same object, so its later requests carry the Authorization set here.
  headers.Authorization = login.headers.get("Authorization") ?? "";

  const ask = (path: string) => fetch(`${origin}/chat/chat/${path}`, { headers });
  const { id } = await login.json();
  const { token } = await (await ask(`token/${id}`)).json();
  const client = await connectToSandboxChat(`${origin}/chat/`, token);
  if (!client) throw new Error("The chat refused the token.");
  return { client, ask };
}

test("what one user writes reaches the other, is unread there, and can be read later", async ({
  sandbox: { origin },
}) => {
  const ana = await enter(origin, "ana@example.com");
  const dana = await enter(origin, "dana@example.com");
  // Promise.all keeps the order of its input: the first is the channel as Ana sees it, the second
  // the same one from Dana's side.
  const [anas, danas] = await Promise.all(
    [ana, dana].map(async ({ client }) => {
      const channels = await client.getChannels();
      return channels.find(({ friendlyName }) => friendlyName === "101:201");
    }),
  );
  if (!anas || !danas) throw new Error("They have no channel.");
  expect(await anas.getLastRead()).toBe(11);
  await anas.markRead(13);
  expect(await anas.getLastRead()).toBe(13);

  const arrived = new Promise<ChatMessage>((done) => anas.onMessageAdded(done));
  await danas.send("See you at six.", { AppName: "book-app", ToUserId: "101" });
  expect(await arrived).toMatchObject({ body: "See you at six.", author: "201" });
  // Sending moved Dana's own mark to the new message, 14, while Ana's stays at 13.
  expect([await anas.getLastRead(), await danas.getLastRead()]).toEqual([13, 14]);

  const newest = await anas.getMessages(10);
  const older = await anas.getMessages(10, newest.messages[0]?.index);
  expect(newest.messages.at(-1)?.body).toBe("See you at six.");
  // Fifteen messages, paged backwards: the newest ten, then the five before that page's first
  // index.
  expect([newest, older].map(({ messages, hasOlder }) => [messages.length, hasOlder])).toEqual([
    [10, true],
    [5, false],
  ]);
});

test("a new conversation shows up at the other end, and strangers can't start one", async ({
  sandbox: { origin },
}) => {
  const cleo = await enter(origin, "cleo@example.com");
  const dana = await enter(origin, "dana@example.com");
  expect((await cleo.ask("user/101")).status).toBe(403);

  const joined = new Promise<void>((done) => cleo.client.onChannelJoined(done));
  const { channelSid } = await (await dana.ask("user/103")).json();
  await joined;
  expect((await cleo.client.getChannels()).map(({ sid }) => sid)).toEqual([channelSid]);
});
