/*
 * Runs the chat over one WebSocket that carries both answers and events. `ask` numbers a question
 * and parks its resolver in `waiting`; `receive` hands an answer to the resolver with the same id,
 * and passes an event on to the listeners. `connect` has to get the token accepted through "enter"
 * before other questions make sense. After a loss `connectAgain` repeats this with the current
 * token, while the listeners and channel objects stay as they were.
 */
import type { ChatChannel, ChatClient, ChatMessage, PushService } from "./types";

/** What the sandbox answers over the socket. Everything else needs `enter` first. */
export type SandboxChat = {
  enter: (token: string) => void;
  getChannels: () => { sid: string; friendlyName: string }[];
  /** The last messages before the one at this position, or the newest ones. */
  getMessages: (sid: string, count: number, before?: number) => SandboxMessagePage;
  getLastRead: (sid: string) => number;
  markRead: (sid: string, index: number) => void;
  send: (sid: string, body: string, attributes: Record<string, string>) => void;
  registerForPushes: (service: PushService, pushToken: string) => void;
  endPushes: () => void;
};

export type SandboxMessage = Omit<ChatMessage, "timestamp"> & { timestamp: string };
type SandboxMessagePage = { messages: SandboxMessage[]; hasOlder: boolean };

export type SandboxQuestion = { id: number; name: keyof SandboxChat; args: unknown[] };
export type SandboxAnswer = { id: number; answer?: unknown; refusal?: string };
export type SandboxEvent =
  | { event: "channelJoined" }
  | { event: "messageAdded"; sid: string; message: SandboxMessage }
  | { event: "connected" };

const RETRY_MS = 500;

/**
 * The chat of the sandbox, for development. Null if it refuses the token. A lost connection comes back
 * by itself.
 */
export async function connectToSandboxChat(
  serviceUrl: string,
  firstToken: string,
): Promise<ChatClient | null> {
  const listeners = new Set<(event: SandboxEvent) => void>();
  const waiting = new Map<number, (answer: SandboxAnswer) => void>();
  const channels = new Map<string, ChatChannel>();
  let token = firstToken;
  let socket: WebSocket;
  let isOver = false;
  let lastId = 0;

  const hear = (listener: (event: SandboxEvent) => void) => void listeners.add(listener);

  function tell(event: SandboxEvent) {
    // A Set also visits what is added during the loop. With the copy, a listener that another one
    // adds first hears the next event.
    for (const listener of [...listeners]) listener(event);
  }

  function receive(told: SandboxAnswer | SandboxEvent) {
    if ("event" in told) return tell(told);
    waiting.get(told.id)?.(told);
    waiting.delete(told.id);
  }

  function refuseWaiting() {
    for (const id of [...waiting.keys()]) receive({ id, refusal: "The connection was lost." });
  }

  async function connect() {
    const opened = new WebSocket(`${serviceUrl.replace(/^http/, "ws")}socket`);
    socket = opened;
    opened.onmessage = ({ data }) => receive(JSON.parse(data));
    await new Promise((done, failed) => {
      opened.onopen = done;
      opened.onclose = () => failed(new Error("The chat can't be reached."));
    });
    // A close before "enter" is answered rejects it, so `connect` fails instead of hanging.
    // Nothing reconnects from here: the first caller gets null, and later on `connectAgain` is
    // already retrying.
    opened.onclose = refuseWaiting;
    await ask("enter", token).catch((refusal) => {
      opened.close();
      throw refusal;
    });
    // Only a connection that was let in gets the handler that reconnects, so one loss starts one
    // chain of retries.
    opened.onclose = () => {
      refuseWaiting();
      connectAgain();
    };
    tell({ event: "connected" });
  }

  async function connectAgain() {
    await new Promise((done) => setTimeout(done, RETRY_MS));
    // `isOver` is read after the pause, so the close that `shutDown` causes ends here. Any
    // failure, even a refused token, leads to another try 500 ms later.
    if (!isOver) await connect().catch(connectAgain);
  }

  function ask<Name extends keyof SandboxChat>(name: Name, ...args: Parameters<SandboxChat[Name]>) {
    return new Promise<ReturnType<SandboxChat[Name]>>((done, failed) => {
      // A throw in here rejects the promise, so callers see an ordinary failure and nothing stays
      // behind in `waiting`.
      if (socket.readyState !== WebSocket.OPEN) throw new Error("The chat is not connected.");
      const id = ++lastId;
      waiting.set(id, ({ answer, refusal }) => {
        if (refusal) failed(new Error(refusal));
        else done(answer as ReturnType<SandboxChat[Name]>);
      });
      // JSON has no undefined in arrays: `getMessages` without `before` sends null in its place.
      socket.send(JSON.stringify({ id, name, args } satisfies SandboxQuestion));
    });
  }

  const toMessage = ({ timestamp, ...message }: SandboxMessage) => ({
    ...message,
    timestamp: new Date(timestamp),
  });

  function channelOf({ sid, friendlyName }: { sid: string; friendlyName: string }) {
    const channel: ChatChannel = channels.get(sid) ?? {
      sid,
      friendlyName,
      async getMessages(count, before) {
        const { messages, hasOlder } = await ask("getMessages", sid, count, before);
        return { messages: messages.map(toMessage), hasOlder };
      },
      getLastRead: () => ask("getLastRead", sid),
      markRead: (index) => ask("markRead", sid, index),
      send: (body, attributes) => ask("send", sid, body, attributes),
      onMessageAdded: (listener) =>
        hear((told) => {
          if (told.event === "messageAdded" && told.sid === sid) listener(toMessage(told.message));
        }),
    };
    channels.set(sid, channel);
    return channel;
  }

  const isIn = await connect().then(
    () => true,
    () => false,
  );
  if (!isIn) return null;

  return {
    getChannels: async () => (await ask("getChannels")).map(channelOf),
    onChannelJoined: (listener) => hear(({ event }) => event === "channelJoined" && listener()),
    onConnected: (listener) => hear(({ event }) => event === "connected" && listener()),
    // Tokens of the sandbox last.
    onTokenNeeded: () => {},
    async updateToken(fresh) {
      token = fresh;
      // While the socket isn't open, storing the token is enough, because the next `connect`
      // enters with it.
      if (socket.readyState === WebSocket.OPEN) await ask("enter", fresh);
    },
    registerForPushes: (service, pushToken) => ask("registerForPushes", service, pushToken),
    endPushes: () => ask("endPushes"),
    async shutDown() {
      isOver = true;
      listeners.clear();
      socket.close();
    },
  };
}
