import type { ChatChannel, ChatClient, MessagePage, PushService } from "./types";

/** What the sandbox answers over the socket. Everything else needs `enter` first. */
export type SandboxChat = {
  enter: (token: string) => void;
  getChannels: () => { sid: string; friendlyName: string }[];
  /** The last messages before the one at this position, or the newest ones. */
  getMessages: (sid: string, count: number, before?: number) => SandboxMessagePage;
  getUnreadCount: (sid: string) => number;
  markAllRead: (sid: string) => void;
  send: (sid: string, body: string, attributes: Record<string, string>) => void;
  registerForPushes: (service: PushService, pushToken: string) => void;
  endPushes: () => void;
};

export type SandboxMessage = { sid: string; body: string; author: string; timestamp: string };
export type SandboxMessagePage = { messages: SandboxMessage[]; position: number };

export type SandboxQuestion = { id: number; name: keyof SandboxChat; args: unknown[] };
export type SandboxAnswer = { id: number; answer?: unknown; refusal?: string };
export type SandboxEvent =
  | { event: "channelJoined" }
  | { event: "messageAdded"; sid: string; message: SandboxMessage }
  | { event: "connectionStateChanged"; state: "connected" | "disconnected" };

/**
 * The chat of the sandbox, for development. Null if it refuses the token. After a lost connection
 * it waits for a fresh token.
 */
export async function connectToSandboxChat(
  serviceUrl: string,
  token: string,
): Promise<ChatClient | null> {
  const listeners = new Set<(event: SandboxEvent) => void>();
  const waiting = new Map<number, (answer: SandboxAnswer) => void>();
  let socket: WebSocket;
  let lastId = 0;

  function hear(listener: (event: SandboxEvent) => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }

  function tell(event: SandboxEvent) {
    for (const listener of [...listeners]) listener(event);
  }

  function receive(told: SandboxAnswer | SandboxEvent) {
    if ("event" in told) return tell(told);
    waiting.get(told.id)?.(told);
    waiting.delete(told.id);
  }

  async function connect(fresh: string) {
    socket = new WebSocket(`${serviceUrl.replace(/^http/, "ws")}socket`);
    socket.onmessage = ({ data }) => receive(JSON.parse(data));
    await new Promise((done, failed) => {
      socket.onopen = done;
      socket.onerror = () => failed(new Error("The chat can't be reached."));
    });
    await ask("enter", fresh);
    socket.onclose = () => {
      for (const id of waiting.keys()) receive({ id, refusal: "The connection was lost." });
      tell({ event: "connectionStateChanged", state: "disconnected" });
    };
    tell({ event: "connectionStateChanged", state: "connected" });
  }

  function ask<Name extends keyof SandboxChat>(name: Name, ...args: Parameters<SandboxChat[Name]>) {
    return new Promise<ReturnType<SandboxChat[Name]>>((done, failed) => {
      if (socket.readyState !== WebSocket.OPEN) throw new Error("The chat is not connected.");
      const id = ++lastId;
      waiting.set(id, ({ answer, refusal }) => {
        if (refusal) failed(new Error(refusal));
        else done(answer as ReturnType<SandboxChat[Name]>);
      });
      socket.send(JSON.stringify({ id, name, args } satisfies SandboxQuestion));
    });
  }

  const toMessage = ({ timestamp, ...message }: SandboxMessage) => ({
    ...message,
    timestamp: new Date(timestamp),
  });

  async function getPage(sid: string, count: number, before?: number): Promise<MessagePage> {
    const { messages, position } = await ask("getMessages", sid, count, before);
    return {
      messages: messages.map(toMessage),
      getOlder: position > 0 ? () => getPage(sid, count, position) : null,
    };
  }

  const toChannel = ({
    sid,
    friendlyName,
  }: {
    sid: string;
    friendlyName: string;
  }): ChatChannel => ({
    sid,
    friendlyName,
    getMessages: (count) => getPage(sid, count),
    getUnreadCount: () => ask("getUnreadCount", sid),
    markAllRead: () => ask("markAllRead", sid),
    send: (body, attributes) => ask("send", sid, body, attributes),
    onMessageAdded: (listener) =>
      hear((told) => {
        if (told.event === "messageAdded" && told.sid === sid) listener(toMessage(told.message));
      }),
  });

  const isIn = await connect(token).then(
    () => true,
    () => false,
  );
  if (!isIn) return null;

  return {
    getChannels: async () => (await ask("getChannels")).map(toChannel),
    onChannelJoined: (listener) => hear(({ event }) => event === "channelJoined" && listener()),
    // Tokens of the sandbox last.
    onTokenAboutToExpire: () => () => {},
    onConnectionStateChanged: (listener) =>
      hear((told) => told.event === "connectionStateChanged" && listener(told.state)),
    updateToken: (fresh) =>
      socket.readyState === WebSocket.OPEN ? ask("enter", fresh) : connect(fresh),
    registerForPushes: (service, pushToken) => ask("registerForPushes", service, pushToken),
    endPushes: () => ask("endPushes"),
    async shutDown() {
      listeners.clear();
      socket.close();
    },
  };
}
