import "./randomUUID";
import type { ClientOptions, Conversation, Message, Paginator } from "@twilio/conversations";
import type { ChatChannel, ChatClient, ChatMessage, MessagePage, PushService } from "./types";

/** No phone tells the client that its network is back, so it tries often. */
const options: ClientOptions & { retryPolicy: object } = {
  retryPolicy: { min: 1000, max: 10_000, randomness: 0.2 },
};

/** The client itself would wait for ever for a socket that neither opens nor fails. */
const START_MAY_TAKE_MS = 120_000;

/** Whoever returns after a night waits for this. Who gives up too early connects once more. */
const TOKEN_MAY_TAKE_MS = 10_000;

/** Connects to the real service. Null if it refuses the token or can't be reached. */
export async function connectToHostedChat(token: string): Promise<ChatClient | null> {
  // It is large, and the first screens don't need it.
  const { Client } = await import("@twilio/conversations");
  const client = new Client(token, options);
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
    const channel = channels.get(conversation.sid) ?? toChannel(conversation);
    channels.set(conversation.sid, channel);
    return channel;
  }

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
      client.removeAllListeners();
      await client.shutdown();
    },
  };
}

/** In any other state the client connects again by itself. */
const isGivenUp = (state: string) => state === "denied" || state === "disconnected";

function toChannel(conversation: Conversation): ChatChannel {
  /** The service's own counts lag behind. */
  let marked = -1;
  /** From then on the client answers from its memory, which may lack a message that has arrived. */
  let hasFailed = false;

  async function readNews() {
    const [newest] = (await conversation.getMessages(1)).items;
    if (newest) await conversation.getMessages(100, newest.index + 1, "forward");
    hasFailed = false;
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
