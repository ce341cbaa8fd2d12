/** What a reaction is, and what a notification tells. */
export const STREAM_REACTION_KIND = {
  LIKE: "like",
  COMMENT: "comment",
  MENTION: "mention",
  POST: "post",
  POST_MENTION: "post_mention",
  COMMENT_MENTION: "comment_mention",
} as const;

/** Every member has a feed of each of these groups. */
export const FEED_GROUPS = {
  TIMELINE: "timeline_flat",
  NOTIFICATION: "notification",
  /** All comments and likes of the member. */
  USER_COMMENT: "user_comment",
  USER_LIKE: "user_like",
} as const;

/** The groups of those who worked in front of the house, or behind. */
export const QUALIFIED_FEED_IDS = {
  FOH: "qualified:role-front_of_house",
  BOH: "qualified:role-back_of_house",
} as const;

export const GROUP_PRIVACY_TYPES = { OPEN: "open", CLOSED: "closed" } as const;

/** The name shown for a group without one. */
export const EVERYONE_GROUP_DISPLAY_NAME = "Everyone";

/** Page sizes. */
export const INITIAL_POST_FETCH_LIMIT = 10;
export const POST_FETCH_LIMIT = 10;
export const COMMENT_FETCH_LIMIT = 6;
export const NOTIFICATION_FETCH_LIMIT = 10;
/** A page with fewer groups is the last. */
export const GROUP_FETCH_LIMIT = 5;

/** Whether a page brings the comments before the cursor, or those after it. */
export const COMMENT_FETCH_DIRECTION = { OLD: 0, NEW: 1 } as const;
export type CommentFetchDirection =
  (typeof COMMENT_FETCH_DIRECTION)[keyof typeof COMMENT_FETCH_DIRECTION];

/** Longer posts and comments are neither sent nor shown. */
export const STREAM_CHARACTER_LIMIT = 2500;

/** The longest post that the composer sends, and where its counter begins to warn. */
export const POST_MAX_CHARACTER_LIMIT = 1000;
export const POST_CHARACTER_WARNING_LIMIT = 900;

/** The same for the text of an abuse report. */
export const FEED_REPORTING_CHARACTER_COUNT_APPROACHING_LIMIT_VALUE = 400;
export const FEED_REPORTING_CHARACTER_COUNT_EXCEEDING_LIMIT_VALUE = 500;

/** A post with more characters or lines is cut until the reader expands it. */
export const POST_CHARACTER_DISPLAY_LIMIT = 200;
export const POST_NEW_LINE_LIMIT = 3;

/** Characters of the text that a notification quotes, and that names a post in analytics. */
export const NOTIFICATION_POST_TEXT_CHARACTER_LIMIT = 65;
export const CONTENT_STUB_LENGTH = 20;

/** The height of a link's picture, as a part of its width. */
export const OG_IMAGE_HEIGHT_RATIO = 0.52356020942;

/** A photo of this many bytes or more is shrunk to this width and height before the upload. */
export const FEED_PHOTO_SIZE_LIMIT = 1_000_000;
export const FEED_IMAGE_MAX_DIMENSION = 768;
/** The greatest height of a photo in the list of posts. */
export const FEED_IMAGE_PREVIEW_MAX_DIMENSION = 350;

/** The height of a group page's top bar, and of a line of its title. */
export const GROUP_SCENE_NAV_BAR_HEIGHT = 30;

/** Why a part of the feed could not be loaded. */
export const ERROR_MESSAGES = {
  /** The member may not read this group. */
  NOT_QUALIFIED: "100",
  /** There is no such post. */
  NOT_FOUND: "200",
  /** The member may not read the group of this post. */
  FORBIDDEN: "300",
} as const;

/** Where a group page was opened from. */
export const FeedDetailContext = { FROM_FEED_POST_DETAIL: 0 } as const;
export type FeedDetailContext = (typeof FeedDetailContext)[keyof typeof FeedDetailContext];

/** What a piece of a text is. */
export const CONTENT_TYPE = { TEXT: "TEXT", TAG: "TAG", LINK: "LINK" } as const;

/** Opens a mention. */
export const MENTION_SYMBOL = "@";

/** Characters of a name above a post. */
export const USER_NAME_DISPLAY_LIMIT = 50;
