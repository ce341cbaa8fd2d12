import type {
  FeedComment,
  FeedGroup,
  FeedId,
  FeedLike,
  FeedNotificationGroup,
  FeedPost,
} from "#/domain/records/feed";

export type HeldPost = FeedPost & {
  /** The comments on show, from top to bottom. */
  commentIds?: string[];
  likeIds?: string[];
  /** The likes of the signed-in member. */
  ownLikeIds?: string[];
};

type HeldGroup = FeedGroup & {
  /** It is among the first `myGroupsOffset` groups of the member's list on the servers. */
  isCounted?: boolean;
};

/** All lists hold each id once. */
export type FeedState = {
  postById: Record<string, HeldPost>;

  /** The timeline. A deleted post leaves its id in the lists. */
  postAllIds: string[];
  postOffset: number;
  allPostsFetched: boolean;

  /** The posts of each group. */
  postIdsByFeedId: Record<FeedId, string[]>;
  postOffsetByFeedId: Record<FeedId, number>;
  allPostsFetchedByFeedId: Record<FeedId, boolean>;

  commentById: Record<string, FeedComment>;
  /** The oldest and the newest comment that were loaded; the next pages begin with them. */
  olderCommentOffsetByPostId: Record<string, string>;
  newerCommentOffsetByPostId: Record<string, string>;
  olderCommentLimitReachedByPostId: Record<string, boolean>;
  newerCommentLimitReachedByPostId: Record<string, boolean>;

  /** A like or an unlike that is on its way. */
  likeWishByPostId: Record<string, boolean>;
  likeById: Record<string, FeedLike>;
  /** The last like that was loaded. */
  likeOffsetByPostId: Record<string, string>;
  likeLimitReachedByPostId: Record<string, boolean>;

  groupById: Record<FeedId, HeldGroup>;
  myGroupIds: FeedId[];
  myGroupsOffset: number;
  allMyGroupsFetched: boolean;
  recommendedGroupIds: FeedId[];
  recommendedGroupsOffset: number;
  allRecommendedGroupsFetched: boolean;
  memberCountByGroupId: Record<FeedId, number>;
  /** Closed groups that the member may join because of their work history. */
  qualifiedGroupIds: FeedId[];

  /** The unseen ones. */
  notificationCount: number;
  notificationActivityGroupById: Record<string, FeedNotificationGroup>;
  allNotificationActivityGroupIds: string[];
  notificationOffset: number;
  allNotificationsFetched: boolean;
};

export const FEED_REDUCER_SHARED_INITIAL_STATE: FeedState = {
  postById: {},
  postAllIds: [],
  postOffset: 0,
  allPostsFetched: false,
  postIdsByFeedId: {},
  postOffsetByFeedId: {},
  allPostsFetchedByFeedId: {},
  commentById: {},
  olderCommentOffsetByPostId: {},
  newerCommentOffsetByPostId: {},
  olderCommentLimitReachedByPostId: {},
  newerCommentLimitReachedByPostId: {},
  likeWishByPostId: {},
  likeById: {},
  likeOffsetByPostId: {},
  likeLimitReachedByPostId: {},
  groupById: {},
  myGroupIds: [],
  myGroupsOffset: 0,
  allMyGroupsFetched: false,
  recommendedGroupIds: [],
  recommendedGroupsOffset: 0,
  allRecommendedGroupsFetched: false,
  memberCountByGroupId: {},
  qualifiedGroupIds: [],
  notificationCount: 0,
  notificationActivityGroupById: {},
  allNotificationActivityGroupIds: [],
  notificationOffset: 0,
  allNotificationsFetched: false,
};
