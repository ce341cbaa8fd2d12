/*
 * Holds what the cards, rows and modals of groups have in common: how a group is named towards the
 * outside, how its screen is opened, how its member count is obtained and how it is joined. The
 * hooks send requests through dispatch, and the member count is read from the feed state. A
 * successful join also reports itself and reads the timeline anew.
 */
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { INITIAL_POST_FETCH_LIMIT } from "#/domain/constants/feed";
import type { FeedGroup } from "#/domain/records/feed";
import { navigate } from "#/navigation/navigation";
import { isSuccess, nothingToAsk } from "#/state/api/call";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";
import { isSecondTap } from "#/ui/buttons/isSecondTap";
import { useAct } from "#/ui/hooks/useAct";
import { useAsk } from "#/ui/hooks/useAsk";
import { useFeedExperiments } from "../useFeedExperiments";

/** How requests, routes and reports name a group. */
export const namesOf = ({ feedSlug, name }: FeedGroup) => ({
  feedGroup: feedSlug,
  feedName: name,
});

/** Of the group in the reports. */
export const factsOf = (group: FeedGroup) => ({ id: group.id, ...namesOf(group) });

/**
 * The route carries only the two names and not the record.
 */
export const openGroup = (group: FeedGroup) => navigate("FeedDetail", namesOf(group));

/**
 * Requests the followers of the group and reads the count from the state under the same feedId. It
 * is undefined until the state has an entry, which FeedMemberCount shows as 0.
 */
export function useMemberCount({ feedSlug, name, feedId }: FeedGroup) {
  const dispatch = useAppDispatch();
  useAsk([() => dispatch(FeedActions.getFeedFollowers(feedSlug, name, feedId))], feedId);
  return useWorkerState(({ feed }) => feed.memberCountByGroupId[feedId]);
}

/** After the member has joined or left a group, the timeline has other posts. */
export function useReadTimeline() {
  const dispatch = useAppDispatch();
  const userId = useWorkerState(({ me }) => me.id);
  const { feedRankingName } = useFeedExperiments();
  // Reads from offset 0, so from the start of the timeline. Without a user id it sends no request
  // but still gives a result.
  return async () =>
    userId
      ? dispatch(FeedActions.getStreamFeed(userId, INITIAL_POST_FETCH_LIMIT, 0, feedRankingName))
      : nothingToAsk;
}

export function useJoinGroup(
  group: FeedGroup,
  joinedFrom: "Explore Groups" | "Preview",
  goOn = () => {},
) {
  const dispatch = useAppDispatch();
  const readTimeline = useReadTimeline();
  return useAct(async () => {
    // Ends before anything is sent, so a double tap doesn't ask to join twice.
    if (isSecondTap()) return null;
    const { feedSlug, name, feedId } = group;
    // The join is paired with a request for the group's details, where isFollowing tells whether
    // the member is in. A missing value counts as false.
    const result = await dispatch(
      carryOut(
        FeedActions.joinGroup(feedSlug, name, feedId),
        whether(FeedActions.getFeedDetails(feedSlug, name), ({ isFollowing }) => !!isFollowing),
      ),
    );
    // By now the card of the group may be gone.
    if (isSuccess(result)) {
      // Uses the group captured by this function and not the state, where the group may no longer
      // be among the recommended ones.
      feedAnalytics.analyticsTrack.groupJoined({ ...factsOf(group), joinedFrom });
      // Not awaited: the join ends without waiting for the timeline, and its result doesn't depend
      // on it.
      readTimeline();
    }
    return result;
  }, goOn);
}
