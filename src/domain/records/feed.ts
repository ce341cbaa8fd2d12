/** A feed's group and name, such as "qualified:role-back_of_house". */
export type FeedId = string;

/** A member, as posts, comments and likes name them. */
export type FeedUser = {
  id: string;
  data?: {
    firstName?: string;
    lastName?: string;
    photoUrl?: string | null;
    headlineParts?: { title?: string; businessName?: string }[];
  };
};

export type FeedPhoto = { photoUrl: string; width: number; height: number; size: number };

export type FeedPost = {
  id: string;
  /** How our own servers name the post. */
  foreign_id: string;
  /** In UTC, without saying so. */
  time: string;
  actor: FeedUser;
  /** The group it was posted to. */
  target: FeedId;
  feed?: { id?: string; data?: { displayName?: string } };
  object: {
    id?: string;
    data?: {
      /** With the names of the mentioned members. */
      text?: string;
      /** With "@" and an id for each of them. */
      richText?: string;
      url?: string;
      ogData?: { url?: string; title?: string; type?: string; images?: { image: string }[] };
      attachments?: { images?: FeedPhoto[]; hideLinkPreview?: boolean };
    };
    /** Set when the service could not find what was posted. */
    error?: unknown;
  };
  mentions?: FeedUser[];
  deleted_at?: string | null;
  reaction_counts?: { like?: number; comment?: number };
  /** Those of the signed-in member. */
  own_reactions?: { like?: FeedLike[]; comment?: FeedComment[] };
};

type FeedReaction = {
  id: string;
  /** The post. */
  activity_id: string;
  user_id: string;
  user?: FeedUser;
  created_at?: string;
  updated_at?: string;
};

export type FeedLike = FeedReaction;

export type FeedComment = FeedReaction & {
  data: { text?: string; richText?: string; mentions?: FeedMention[] };
  deleted_at?: string | null;
};

export type FeedMention = { id: number | string; firstName?: string; lastName?: string };

export type FeedGroup = {
  id: number;
  feedId: FeedId;
  /** The two halves of the feed id. */
  feedSlug: string;
  name: string;
  displayName?: string;
  description?: string;
  /** "open", or else closed. */
  privacyType?: string;
  isFollowing?: boolean;
  /** Members can neither leave nor post. */
  restrictActivity?: boolean;
  followerRestrictActivity?: boolean;
  /** Absent when the member may not read the group. */
  readToken?: string;
};

/** What happened to one post, by one or several members. */
export type FeedNotificationGroup = {
  id: string;
  activities: FeedNotification[];
  actor_count: number;
  updated_at: string;
};

/** The service gives the actor and the object as records or as JSON. */
export type FeedNotification = {
  actor: string | { id: number; firstName?: string; photoUrl?: string | null };
  verb: string;
  object:
    | string
    | {
        displayName?: string;
        postText?: string;
        commentText?: string;
        target: FeedId;
        postId: string;
        commentId?: string;
      };
};

/** The report of a post, or of a comment when there is a `reactionId`. */
export type FeedAbuseReport = {
  postId: string;
  activityId: string;
  reactionId?: string;
  offenderId: string;
  data: FeedPost | FeedComment;
  /** The value of a `FeedAbuseType`. */
  reportType: number;
  /** For the type "OTHER". */
  otherReasonDescription: string;
};
