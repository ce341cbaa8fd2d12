import type { SandboxEvent, SandboxMessage } from "#/platform/chat/sandboxChat";
import type { PushService } from "#/platform/chat/types";

export type Channel = {
  sid: string;
  userIds: number[];
  /** The oldest first. */
  messages: SandboxMessage[];
  /** How many messages each of them has read. */
  read: Record<number, number>;
};

/** The hosted chat service. */
export type Chats = {
  channels: Channel[];
  /** Whose token it is. */
  tokens: Map<string, number>;
  /** The phones that get a push for each message. */
  pushes: { userId: number; service: PushService; pushToken: string }[];
  /** The open apps. */
  online: Set<{ userId: number; tell: (event: SandboxEvent) => void; hangUp: () => void }>;
  /** Whose phones can't reach the service. */
  cutOff: Set<number>;
  /** What becomes of the next message that an app sends. */
  nextFault: "refuse" | "lose answer" | null;
};
