import type { FeedAbuseReport, FeedPhoto } from "#/domain/records/feed";

export type Feed = {
  groups: WorldGroup[];
  /** The newest first. */
  posts: WorldPost[];
  /** The oldest first, as their ids count up. */
  reactions: WorldReaction[];
  notices: Notice[];
  reports: FeedAbuseReport[];
  /** Who joined which group, the latest first. */
  joined: { userId: number; feedId: string }[];
  /** Whether the live channel stands. */
  isLive: boolean;
  setLive: (isLive: boolean) => void;
  /** Tells the apps of this member that their notifications have changed. */
  tell: (userId: number) => void;
};

export type WorldGroup = {
  id: number;
  feedId: string;
  displayName: string;
  description: string;
  /** The apps take any other as closed. */
  privacyType?: "open" | "closed";
  /** Only the maker posts there, and nobody can leave. */
  restrictActivity: boolean;
  /** Everybody begins with it. */
  isForAll: boolean;
  /** A closed group is for those who have worked in one of these positions. */
  positions: number[];
  memberIds: number[];
};

export type WorldPost = {
  id: string;
  at: string;
  userId: number;
  feedId: string;
  text: string;
  richText: string;
  url?: string;
  attachments?: { images: FeedPhoto[]; hideLinkPreview: boolean };
  mentions: number[];
  /** The feeds still have it, marked as deleted, and notifications quote it. */
  isDeleted?: boolean;
};

export type WorldReaction = {
  id: string;
  kind: string;
  postId: string;
  userId: number;
  data: { text?: string; richText?: string; mentions?: { id: number | string }[] };
  createdAt: string;
  updatedAt: string;
};

/** Tells a member what somebody did. */
export type Notice = {
  userId: number;
  fromUserId: number;
  verb: string;
  at: string;
  postId: string;
  reactionId?: string;
  isSeen: boolean;
  /** The service writes JSON, as a rule. */
  form?: "records" | "broken";
};
