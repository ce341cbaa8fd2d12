/** A feed's group and name, such as "qualified:role-back_of_house". */
export type FeedId = string;

/** A member, as posts, comments and likes name them. */
export type FeedUser = {
  id: string;
  data?: {
    firstName?: string | null;
    lastName?: string | null;
    photoUrl?: string | null;
    headlineParts?: { title?: string | null; businessName?: string | null }[] | null;
  };
};

export type FeedPhoto = { photoUrl: string; width: number; height: number; size: number };

export type FeedPost = {
  id: string;
  /** How our own servers name the post. */
  foreign_id: string;
  /** Its number there. */
  postId?: number | string | null;
  /** In UTC, without saying so. */
  time: string;
  actor: FeedUser;
  /** The group it was posted to. */
  target: FeedId;
  feed?: { id?: string | null; data?: { displayName?: string | null } } | null;
  object: {
    id?: string | null;
    data?: {
      /** With the names of the mentioned members. */
      text?: string | null;
      /** With "@" and an id for each of them. */
      richText?: string | null;
      url?: string | null;
      ogData?: {
        url?: string | null;
        title?: string | null;
        type?: string | null;
        images?: { image: string }[] | null;
      } | null;
      attachments?: { images?: FeedPhoto[] | null; hideLinkPreview?: boolean | null } | null;
    };
    /** Set when the service could not find what was posted. */
    error?: unknown;
  };
  mentions?: FeedUser[] | null;
  deleted_at?: string | null;
  reaction_counts?: { like?: number | null; comment?: number | null } | null;
  /** Those of the signed-in member. */
  own_reactions?: { like?: FeedLike[] | null; comment?: FeedComment[] | null } | null;
};

type FeedReaction = {
  id: string;
  /** The post. */
  activity_id: string;
  user_id: string;
  user?: FeedUser | null;
  created_at?: string | null;
  updated_at?: string | null;
};

export type FeedLike = FeedReaction;

export type FeedComment = FeedReaction & {
  data: { text?: string | null; richText?: string | null; mentions?: FeedMention[] | null };
  deleted_at?: string | null;
};

export type FeedMention = {
  id: number | string;
  firstName?: string | null;
  lastName?: string | null;
};

export type FeedGroup = {
  /** Unknown for a group that could not be asked for. */
  id: number | null;
  feedId: FeedId;
  /** The two halves of the feed id. */
  feedSlug: string;
  name: string;
  displayName?: string | null;
  description?: string | null;
  /** "open", or else closed. */
  privacyType?: string | null;
  isFollowing?: boolean | null;
  /** Members can neither leave nor post. */
  restrictActivity?: boolean | null;
  followerRestrictActivity?: boolean | null;
  /** Absent when the member may not read the group. */
  readToken?: string | null;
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
  actor: string | { id: number; firstName?: string | null; photoUrl?: string | null };
  verb: string;
  object:
    | string
    | {
        displayName?: string | null;
        postText?: string | null;
        commentText?: string | null;
        target: FeedId;
        postId: string;
        commentId?: string | null;
      };
};

/** The report of a post, or of a comment when there is a `reactionId`. */
export type FeedAbuseReport = {
  postId: string;
  activityId: string;
  reactionId?: string | null;
  offenderId: string;
  data: FeedPost | FeedComment;
  /** The value of a `FeedAbuseType`. */
  reportType: number;
  /** For the type "OTHER". */
  otherReasonDescription: string;
};
