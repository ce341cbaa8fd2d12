/** The hosted chat, as the apps see it. Listeners hear of it until it is shut down. */
export type ChatClient = {
  /** All channels that the user belongs to, each the same object every time. */
  getChannels: () => Promise<ChatChannel[]>;
  /** Somebody opened a channel with the user. */
  onChannelJoined: (listener: () => void) => void;
  /** A lost connection comes back by itself. */
  onConnected: (listener: () => void) => void;
  /** The token runs out soon, or the service refused it. */
  onTokenNeeded: (listener: () => void) => void;
  /** Fails if the service refuses the token, or if the client was shut down. */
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
  onMessageAdded: (listener: (message: ChatMessage) => void) => void;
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
