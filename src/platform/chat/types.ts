/**
 * The hosted chat, as the apps see it. Every function that takes a listener returns one that ends
 * the subscription.
 */
export type ChatClient = {
  /** All channels that the user belongs to, each the same object every time. */
  getChannels: () => Promise<ChatChannel[]>;
  /** Somebody opened a channel with the user. */
  onChannelJoined: (listener: () => void) => () => void;
  onTokenAboutToExpire: (listener: () => void) => () => void;
  /** The client works only while the state is "connected". */
  onConnectionStateChanged: (listener: (state: string) => void) => () => void;
  updateToken: (token: string) => Promise<void>;
  /** From now on this phone gets a push for each message. */
  registerForPushes: (service: PushService, pushToken: string) => Promise<void>;
  endPushes: () => Promise<void>;
  /** Leaves the pushes on. */
  shutDown: () => Promise<void>;
};

export type PushService = "apn" | "fcm";

/** The conversation of two users. */
export type ChatChannel = {
  sid: string;
  /** The ids of both, joined by ":". */
  friendlyName: string;
  /** The newest messages, or the newest of those before this index. */
  getMessages: (count: number, before?: number) => Promise<MessagePage>;
  /** The index of the last message that the user has read, or -1. */
  getLastRead: () => Promise<number>;
  /** The message with this index, and all before it. */
  markRead: (index: number) => Promise<void>;
  send: (body: string, attributes: Record<string, string>) => Promise<void>;
  /** Hears of the user's own messages too. */
  onMessageAdded: (listener: (message: ChatMessage) => void) => () => void;
};

export type MessagePage = {
  /** The oldest first. */
  messages: ChatMessage[];
  hasOlder: boolean;
};

export type ChatMessage = {
  sid: string;
  /** Its place in the channel. A deleted message leaves a gap. */
  index: number;
  body: string;
  /** The id of the user who wrote it. */
  author: string;
  timestamp: Date;
};
