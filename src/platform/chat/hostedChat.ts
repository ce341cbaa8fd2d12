import "./randomUUID";
import type { Conversation, Message, Paginator } from "@twilio/conversations";
import type { ChatChannel, ChatClient, ChatMessage, MessagePage, PushService } from "./types";

/** Connects to the real service. Null if it refuses the token or can't be reached. */
export async function connectToHostedChat(token: string): Promise<ChatClient | null> {
  // It is large, and the first screens don't need it.
  const { Client } = await import("@twilio/conversations");
  const client = new Client(token);
  const isReady = await new Promise<boolean>((done) => {
    client.on("initFailed", () => done(false));
    // It reads its list of conversations once, and remembers a failure for ever.
    client.getSubscribedConversations().then(
      () => done(true),
      () => done(false),
    );
  });
  if (!isReady) {
    void client.shutdown();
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
      await client.updateToken(fresh);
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
  return {
    sid: conversation.sid,
    friendlyName: conversation.friendlyName ?? "",
    getMessages: async (count, before) =>
      pageOf(await conversation.getMessages(count, before === undefined ? before : before - 1)),
    getLastRead: async () => Math.max(marked, conversation.lastReadMessageIndex ?? -1),
    async markRead(index) {
      await conversation.advanceLastReadMessageIndex(index);
      marked = Math.max(marked, index);
    },
    async send(body, attributes) {
      await conversation.sendMessage(body, attributes);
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
