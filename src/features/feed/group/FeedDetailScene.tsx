/*
 * Shows a group's page and decides whether its posts may be read. The scene turns the route's
 * params into a feed id and finds the group's record, and GroupPage loads the details, which bring
 * the read token. With a token the posts appear under the header; without one the closed group
 * sheet explains why. Joining and previewing both lead back to the same access check, and leaving
 * goes through a sheet of its own.
 */
import { useState } from "react";
import { View } from "react-native";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { FeedDetailContext, GROUP_SCENE_NAV_BAR_HEIGHT } from "#/domain/constants/feed";
import type { FeedGroup } from "#/domain/records/feed";
import { useScreen } from "#/navigation/useScreen";
import { isRefusal, isSuccess, nothingToAsk } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useLoad } from "#/ui/hooks/useLoad";
import { ClosedGroupModal } from "../groups/ClosedGroupModal";
import { factsOf, useJoinGroup, useMemberCount } from "../groups/useGroup";
import { FeedDetailHeader } from "./FeedDetailHeader";
import { GroupPosts } from "./GroupPosts";
import { UnfollowFeedModal } from "./UnfollowFeedModal";

/** The page of one group. */
export function FeedDetailScene() {
  const { params } = useScreen("FeedDetail");
  const { feedGroup, feedName } = params;
  // The id joins both params with a colon: "a" and "b" give "a:b". When GroupPosts sets other
  // params the id changes, and with it the key below, so access and open sheets start afresh.
  const feedId = `${feedGroup}:${feedName}`;
  const known = useWorkerState(({ feed }) => feed.groupById[feedId]);
  const group = known ?? { id: null, feedId, feedSlug: feedGroup, name: feedName };
  // Another group begins anew.
  return <GroupPage key={feedId} group={group} />;
}

function GroupPage({ group }: { group: FeedGroup }) {
  const { params, goBack, goBackBy } = useScreen("FeedDetail");
  const memberCount = useMemberCount(group);
  const access = useAccess(group);
  // The header and the closed group sheet share this one join, so they agree on whether it is
  // busy.
  const join = useJoinGroup(group, "Preview", access.retry);
  const [isLeaving, setIsLeaving] = useState(false);
  const { readToken } = group;

  function renderBody() {
    if (access.isFirst) return activityIndicator("large");
    if (access.error) return <TryAgain {...access} />;
    // Either sign is enough to hold back the posts: a record without a token, or an answer that
    // closed the group even though a token is still held.
    if (!readToken || access.isClosed) return null;
    return (
      <GroupPosts
        group={group}
        readToken={readToken}
        header={
          <FeedDetailHeader
            group={group}
            memberCount={memberCount}
            join={join}
            onLeave={() => setIsLeaving(true)}
          />
        }
      />
    );
  }

  // Both sheets stand outside the body, since the closed group sheet has to show just when the
  // body is empty.
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar
        showBack
        onPressLeft={goBack}
        title={group.displayName ?? ""}
        navBarHeight={GROUP_SCENE_NAV_BAR_HEIGHT}
        textStyle={{ fontSize: 18, lineHeight: GROUP_SCENE_NAV_BAR_HEIGHT }}
      />
      {renderBody()}
      <ClosedGroupModal
        visible={access.isClosed}
        group={group}
        memberCount={memberCount}
        join={join}
        onPreview={access.retry}
        onClose={goBack}
      />
      <UnfollowFeedModal
        visible={isLeaving}
        group={group}
        onClose={() => setIsLeaving(false)}
        onLeft={() => {
          const isFromPost = params.context === FeedDetailContext.FROM_FEED_POST_DETAIL;
          // Coming from a post, the way back is two screens, past the post as well; otherwise it
          // is one.
          goBackBy(isFromPost ? 2 : 1);
          feedAnalytics.analyticsTrack.groupLeft(factsOf(group));
        }}
      />
    </View>
  );
}

/** Whether the member may read this group. Its record brings the token for it. */
function useAccess({ feedSlug, name }: FeedGroup) {
  const dispatch = useAppDispatch();
  const [isClosed, setIsClosed] = useState(false);
  const load = useLoad(async () => {
    const details = await dispatch(FeedActions.getFeedDetails(feedSlug, name));
    // A refusal is an answer too and means closed. Any other failure says nothing about access, so
    // it goes back to useLoad and isClosed stays as it was.
    const isKnown = isSuccess(details);
    // Only an answer tells.
    if (!isKnown && !isRefusal(details)) return details;
    // Details with a token open the group. Details without one, or a refusal, close it.
    setIsClosed(!isKnown || !details.response.readToken);
    // A closed group is a finished check, not a failed load, so the refusal is not passed on as a
    // failure.
    return nothingToAsk;
  });
  return {
    ...load,
    isClosed,
    retry() {
      // The sheet goes away before the new request, and comes back if the answer still gives no
      // access.
      setIsClosed(false);
      load.reload();
    },
  };
}
