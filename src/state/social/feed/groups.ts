/*
 * Requests the community groups and keeps in the slice which ones the member follows, which are
 * recommended and how far each list has been read. Records are merged into `groupById` by `hold`,
 * while the lists have ids only. `enter` and `leave` apply a change of membership to lists,
 * offsets and member counts together. They run after a join or a leave, and also when fresh
 * details contradict the held record. The offsets have to move with the membership, or the next
 * page would skip or repeat groups.
 */
import type { ActionReducerMapBuilder } from "@reduxjs/toolkit";
import { GROUP_FETCH_LIMIT, GROUP_PRIVACY_TYPES } from "#/domain/constants/feed";
import type { FeedGroup, FeedId } from "#/domain/records/feed";
import { rowsOf } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { SharedApi } from "../../api/SharedApi";
import type { FeedState } from "./FeedState";
import { union, without } from "./ids";

export const GroupActions = {
  /** Joins the member to the groups that everybody begins with. */
  autoEnrollMeIntoFeeds: SharedApi.post(
    "AUTO_ENROLL_ME_INTO_FEEDS",
    (enableAutoEnroll: boolean = false): Call => ({
      endpoint: "me/feeds/auto_enroll",
      body: { enableAutoEnroll },
    }),
  ),

  getMyGroups: SharedApi.get(
    "GET_MY_GROUPS",
    (limit: number, offset: number): Call<FeedGroup[], { offset: number }> => ({
      endpoint: "me/feeds",
      query: { limit, offset },
      payload: { offset },
    }),
  ),

  getRecommendedGroups: SharedApi.get(
    "GET_RECOMMENDED_GROUPS",
    (limit: number, offset: number): Call<FeedGroup[], { offset: number }> => ({
      endpoint: "me/feeds/recommended",
      query: { limit, offset },
      payload: { offset },
    }),
  ),

  getQualifiedGroupsFromWorkHistory: SharedApi.get(
    "GET_QUALIFIED_GROUPS_FROM_WORK_HISTORY",
    (): Call<FeedGroup[]> => ({ endpoint: "me/feeds/qualified_from_work_history" }),
  ),

  getFeedDetails: SharedApi.get(
    "GET_FEED_DETAILS",
    (feedGroup: string, feedName: string): Call<FeedGroup> => ({
      endpoint: path`feeds/${feedGroup}/${feedName}`,
    }),
  ),

  getFeedFollowers: SharedApi.get(
    "GET_FEED_FOLLOWER_COUNT",
    (
      feedGroup: string,
      feedName: string,
      feedId: FeedId,
    ): Call<{ totalCount?: number | null }, { feedId: FeedId }> => ({
      endpoint: path`feeds/${feedGroup}/${feedName}/follower_count`,
      payload: { feedId },
    }),
  ),

  joinGroup: SharedApi.post(
    "JOIN_GROUP",
    (feedGroup: string, feedName: string, feedId: FeedId) => ({
      endpoint: path`feeds/${feedGroup}/${feedName}/follow`,
      payload: { feedId },
    }),
  ),

  leaveGroup: SharedApi.post(
    "LEAVE_GROUP",
    (feedGroup: string, feedName: string, feedId: FeedId) => ({
      endpoint: path`feeds/${feedGroup}/${feedName}/unfollow`,
      payload: { feedId },
    }),
  ),
};

const idsOf = (groups: FeedGroup[]) => groups.map(({ feedId }) => feedId);

export function onGroups(on: ActionReducerMapBuilder<FeedState>) {
  on.addCase(GroupActions.getMyGroups.success, (feed, { response, payload }) => {
    const groups = rowsOf(response);
    for (const group of groups) {
      // `isCounted` marks a group that `myGroupsOffset` includes, so that `leave` lowers the
      // offset for no others.
      hold(feed, { ...group, isFollowing: true, isCounted: true });
    }
    feed.myGroupIds = union(feed.myGroupIds, idsOf(groups));
    const end = payload.offset + groups.length;
    // Fewer rows than the limit mean that the list has ended, so callers need to ask for
    // `GROUP_FETCH_LIMIT` rows. Suppose that is 20 and 40 groups have been read: a full first page
    // ends at 20, and the offset stays at 40. A first page of 5 sets it to 5, as nothing follows.
    const isEnd = groups.length < GROUP_FETCH_LIMIT;
    // A refresh of the first page takes none of the others back.
    if (!isEnd && end < feed.myGroupsOffset) return;
    feed.myGroupsOffset = end;
    feed.allMyGroupsFetched = isEnd;
  })
    .addCase(GroupActions.getRecommendedGroups.success, (feed, { response, payload }) => {
      const groups = rowsOf(response);
      for (const group of groups) hold(feed, { ...group, isFollowing: false });
      // Sorts within the page only. Groups from earlier pages keep their places, so the list
      // doesn't jump while the member scrolls.
      feed.recommendedGroupIds = union(feed.recommendedGroupIds, idsOf(inOrder(groups)));
      // Joining a group moves the offset, so a further page counts from where it stands now.
      const before = payload.offset > 0 ? feed.recommendedGroupsOffset : 0;
      // If a page was asked for at offset 20 and a join has since lowered the held offset to 19,
      // 20 more rows bring it to 39, not 40.
      feed.recommendedGroupsOffset = before + groups.length;
      feed.allRecommendedGroupsFetched = groups.length < GROUP_FETCH_LIMIT;
    })
    .addCase(GroupActions.getQualifiedGroupsFromWorkHistory.success, (feed, { response }) => {
      feed.qualifiedGroupIds = idsOf(rowsOf(response));
    })
    .addCase(GroupActions.getFeedDetails.success, (feed, { response: group }) => {
      const { feedId, isFollowing } = group;
      // Read before `hold` overwrites it. It is undefined for a group not held yet. Such a group
      // is added to the end of the member's list, without changing the member count or the offset.
      // Only a known false turning true counts as a join.
      const wasFollowing = feed.groupById[feedId]?.isFollowing;
      // Without a token the member may not read the group, or not any more.
      hold(feed, { ...group, readToken: group.readToken });
      // The answer to a join or a leave may have been lost.
      if (isFollowing && wasFollowing === false) enter(feed, feedId);
      else if (isFollowing) feed.myGroupIds = union(feed.myGroupIds, [feedId]);
      else if (wasFollowing) leave(feed, feedId);
    })
    .addCase(GroupActions.getFeedFollowers.success, (feed, { response, payload }) => {
      feed.memberCountByGroupId[payload.feedId] = response.totalCount ?? 0;
    })
    .addCase(GroupActions.joinGroup.success, (feed, { payload }) => enter(feed, payload.feedId))
    .addCase(GroupActions.leaveGroup.success, (feed, { payload }) => leave(feed, payload.feedId));
}

/**
 * Moves the group to the front of the member's groups and out of the recommended ones. A repeat
 * for the same group changes no count or offset again, because each step first checks the lists.
 */
function enter(feed: FeedState, feedId: FeedId) {
  const isNew = !feed.myGroupIds.includes(feedId);
  if (isNew) countMembers(feed, feedId, 1);
  feed.myGroupIds = union([feedId], feed.myGroupIds);
  // Has to come before the id is removed, as the list tells whether the offset included this
  // group.
  if (feed.recommendedGroupIds.includes(feedId)) feed.recommendedGroupsOffset -= 1;
  feed.recommendedGroupIds = without(feed.recommendedGroupIds, feedId);
  const group = feed.groupById[feedId];
  if (!group) return;
  if (isNew) {
    group.isCounted = true;
    feed.myGroupsOffset += 1;
  }
  group.isFollowing = true;
  group.followerRestrictActivity = group.restrictActivity;
}

/**
 * Undoes a membership. The member count falls only if the group was listed as the member's, so a
 * second call doesn't lower it again.
 */
function leave(feed: FeedState, feedId: FeedId) {
  if (feed.myGroupIds.includes(feedId)) countMembers(feed, feedId, -1);
  feed.myGroupIds = without(feed.myGroupIds, feedId);
  // The group may be recommended again, so these are read from the start.
  feed.recommendedGroupIds = [];
  feed.recommendedGroupsOffset = 0;
  feed.allRecommendedGroupsFetched = false;
  const group = feed.groupById[feedId];
  if (!group) return;
  group.isFollowing = false;
  // A group known only from its details is listed without being counted, so leaving it must not
  // move the offset.
  if (group.isCounted) feed.myGroupsOffset -= 1;
  group.isCounted = false;
}

function countMembers({ memberCountByGroupId }: FeedState, feedId: FeedId, change: number) {
  const known = memberCountByGroupId[feedId];
  // An unknown count stays unknown. Starting from 0 would show a single member after a join,
  // however many there are.
  if (known !== undefined) memberCountByGroupId[feedId] = known + change;
}

function hold(feed: FeedState, group: FeedState["groupById"][FeedId]) {
  const { restrictActivity: followerRestrictActivity } = group;
  const held = feed.groupById[group.feedId];
  // Later parts win. Fields that the new record lacks, such as `isCounted`, survive from the held
  // one, but a field that is present and undefined erases the old value; `getFeedDetails` relies
  // on that for `readToken`. `restrictActivity` stands in for the follower's restriction unless
  // the record brings its own.
  feed.groupById[group.feedId] = { ...held, followerRestrictActivity, ...group };
}

/** Open groups, then closed ones, then any others, each by name. */
function inOrder(groups: FeedGroup[]) {
  const { OPEN, CLOSED } = GROUP_PRIVACY_TYPES;
  // Sorts a copy, because `sort` works in place and would reorder the response.
  const named = [...groups].sort((one, other) =>
    (one.displayName ?? "").localeCompare(other.displayName ?? ""),
  );
  const open = named.filter(({ privacyType }) => privacyType === OPEN);
  const closed = named.filter(({ privacyType }) => privacyType === CLOSED);
  // A `Set` keeps the first place of each group. With A of another type, B closed and C open, the
  // parts C, B and A, B, C give C, B, A.
  return [...new Set([...open, ...closed, ...named])];
}
