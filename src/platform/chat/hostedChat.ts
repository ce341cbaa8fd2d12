import "./randomUUID";
import type {
  Client,
  ClientOptions,
  Conversation,
  Message,
  Paginator,
} from "@twilio/conversations";
import { onReturn } from "../device/onReturn";
import type { ChatChannel, ChatClient, ChatMessage, MessagePage, PushService } from "./types";

/** No phone tells the client that its network is back, so it tries often. */
const options: ClientOptions & { retryPolicy: object } = {
  retryPolicy: { min: 1000, max: 10_000, randomness: 0.2 },
};

/** The client itself would wait for ever for a socket that neither opens nor fails. */
const START_MAY_TAKE_MS = 120_000;

/** Whoever returns after a night waits for this. Who gives up too early connects once more. */
const TOKEN_MAY_TAKE_MS = 10_000;

/** While the phone rests, a connection dies without a word. */
const CONNECTION_LASTS_MS = 60_000;

/**
 * The client connects anew at once when a browser says that its network went and came back. Phones never say it,
 * and have no `addEventListener`: so `reconnect` does.
 */
function withReconnect(build: () => Client) {
  const told: Partial<Record<string, () => void>> = {};
  const phone = globalThis as {
    addEventListener?: (event: string, listener: () => void) => void;
  };
  const { addEventListener } = phone;
  phone.addEventListener = (event, listener) => {
    told[event] = listener;
  };
  try {
    const reconnect = () => {
      told.offline?.();
      told.online?.();
    };
    return { client: build(), reconnect };
  } finally {
    if (addEventListener) phone.addEventListener = addEventListener;
    else delete phone.addEventListener;
  }
}

/** Connects to the real service. Null if it refuses the token or can't be reached. */
export async function connectToHostedChat(token: string): Promise<ChatClient | null> {
  // It is large, and the first screens don't need it.
  const { Client } = await import("@twilio/conversations");
  const { client, reconnect } = withReconnect(() => new Client(token, options));
  const isReady = await new Promise<boolean>((done) => {
    setTimeout(() => done(false), START_MAY_TAKE_MS);
    client.on("initFailed", () => done(false));
    // It reads its list of conversations once, and remembers a failure for ever.
    client.getSubscribedConversations().then(
      () => done(true),
      () => done(false),
    );
  });
  if (!isReady) {
    // While it is still failing it can't be shut down, and would go on connecting.
    setTimeout(() => client.shutdown(), 1000);
    return null;
  }

  const channels = new Map<string, ChatChannel>();

  function channelOf(conversation: Conversation) {
    const channel = channels.get(conversation.sid) ?? toChannel(conversation, reconnect);
    channels.set(conversation.sid, channel);
    return channel;
  }

  const stopListening = onReturn(CONNECTION_LASTS_MS, reconnect);
  let isOver = false;
  let pushes: { of: [PushService, string]; start: Promise<void> } | null = null;

  return {
    async getChannels() {
      let page = await client.getSubscribedConversations();
      const conversations = [...page.items];
      while (page.hasNextPage) {
        page = await page.nextPage();
        conversations.push(...page.items);
      }
      return conversations.map(channelOf);
    },
    onChannelJoined(listener) {
      client.on("conversationJoined", listener);
    },
    onConnected(listener) {
      client.on("connectionStateChanged", (state) => state === "connected" && listener());
    },
    onTokenNeeded(listener) {
      client.on("tokenAboutToExpire", listener);
      client.on("connectionStateChanged", (state) => isGivenUp(state) && listener());
    },
    async updateToken(fresh) {
      // To the service's own client a new token means: connect.
      if (isOver) throw new Error("The chat has ended.");
      await new Promise((done, failed) => {
        // On a connection that died while the phone slept it would never end.
        setTimeout(() => failed(new Error("The chat doesn't answer.")), TOKEN_MAY_TAKE_MS);
        client.updateToken(fresh).then(done, failed);
      });
    },
    async registerForPushes(...of) {
      const last = pushes?.start.catch(() => {});
      // The service takes one at a time, and would keep the older token.
      const start = Promise.resolve(last).then(() => client.setPushRegistrationId(...of));
      pushes = { of, start };
      await start;
    },
    async endPushes() {
      if (!pushes) return;
      const { of, start } = pushes;
      pushes = null;
      // Otherwise a registration that is still under way would come after its end.
      await start.catch(() => {});
      await client.removePushRegistrations(...of);
    },
    async shutDown() {
      isOver = true;
      stopListening();
      client.removeAllListeners();
      await client.shutdown();
    },
  };
}

/** In any other state the client connects again by itself. */
const isGivenUp = (state: string) => state === "denied" || state === "disconnected";

function toChannel(conversation: Conversation, reconnect: () => void): ChatChannel {
  /** The service's own counts lag behind. */
  let marked = -1;
  /** From then on the client answers from its memory, which may lack a message that has arrived. */
  let hasFailed = false;

  async function readNews() {
    try {
      const [newest] = (await conversation.getMessages(1)).items;
      if (newest) await conversation.getMessages(100, newest.index + 1, "forward");
      hasFailed = false;
    } catch (failure) {
      // Not before: the message may still be on its way there, and a new connection would overtake it. Nor after a
      // refusal, which is an answer: each new connection reads the news, and would end again at once.
      if ((failure as { status?: number }).status === 0) reconnect();
      throw failure;
    }
  }

  return {
    sid: conversation.sid,
    friendlyName: conversation.friendlyName ?? "",
    async getMessages(count, before) {
      if (hasFailed && before === undefined) await readNews();
      const from = before === undefined ? before : before - 1;
      return pageOf(await conversation.getMessages(count, from));
    },
    getLastRead: async () => Math.max(marked, conversation.lastReadMessageIndex ?? -1),
    async markRead(index) {
      await conversation.advanceLastReadMessageIndex(index);
      marked = Math.max(marked, index);
    },
    async send(body, attributes) {
      await conversation.sendMessage(body, attributes).catch((failure) => {
        hasFailed = true;
        throw failure;
      });
    },
    onMessageAdded(listener) {
      conversation.on("messageAdded", (message) => listener(messageOf(message)));
    },
  };
}

const pageOf = (page: Paginator<Message>): MessagePage => ({
  messages: page.items.map(messageOf),
  hasOlder: page.hasPrevPage && page.items[0]?.index !== 0,
});

const messageOf = ({ sid, index, body, author, dateCreated }: Message): ChatMessage => ({
  sid,
  index,
  body: body ?? "",
  author: author ?? "",
  timestamp: dateCreated ?? new Date(),
});
