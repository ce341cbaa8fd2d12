import "./randomUUID";
import type { Conversation, Message, Paginator } from "@twilio/conversations";
import type { ChatChannel, ChatClient, ChatMessage, MessagePage, PushService } from "./types";

/** Connects to the real service. Null if it refuses the token or can't be reached. */
export async function connectToHostedChat(token: string): Promise<ChatClient | null> {
  // It is large, and the first screens don't need it.
  const { Client } = await import("@twilio/conversations");
  const client = new Client(token);
  const isReady = await new Promise<boolean>((done) => {
    client.on("initialized", () => done(true));
    client.on("initFailed", () => done(false));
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

  let pushes: { of: [PushService, string]; start: Promise<void> } | null = null;

  function on(...subscription: Parameters<typeof client.on>) {
    client.on(...subscription);
    return () => client.off(...subscription);
  }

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
    onChannelJoined: (listener) => on("conversationJoined", listener),
    onTokenAboutToExpire: (listener) => on("tokenAboutToExpire", listener),
    onConnectionStateChanged: (listener) => on("connectionStateChanged", listener),
    async updateToken(fresh) {
      await client.updateToken(fresh);
    },
    async registerForPushes(...of) {
      pushes = { of, start: client.setPushRegistrationId(...of) };
      await pushes.start;
    },
    async endPushes() {
      if (!pushes) return;
      const { of, start } = pushes;
      pushes = null;
      // Otherwise a registration that is still under way would come after its end.
      await start.catch(() => {});
      await client.removePushRegistrations(...of);
    },
    shutDown: () => client.shutdown(),
  };
}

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
      const heard = (message: Message) => listener(messageOf(message));
      conversation.on("messageAdded", heard);
      return () => conversation.off("messageAdded", heard);
    },
  };
}

const pageOf = (page: Paginator<Message>): MessagePage => ({
  messages: page.items.map(messageOf),
  hasOlder: page.hasPrevPage,
});

const messageOf = ({ sid, index, body, author, dateCreated }: Message): ChatMessage => ({
  sid,
  index,
  body: body ?? "",
  author: author ?? "",
  timestamp: dateCreated ?? new Date(),
});
