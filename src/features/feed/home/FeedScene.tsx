/*
 * Builds the home screen of the feed in stages: enrolment has to settle first, and then the two
 * tabs are mounted. The timeline and the member's own groups are loaded above both tabs, so
 * switching between them doesn't discard either. The selected tab is local state that a route
 * parameter can override. Experiments decide whether a bar stands above it all and which ranking
 * the posts are requested with.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { GROUP_FETCH_LIMIT, INITIAL_POST_FETCH_LIMIT } from "#/domain/constants/feed";
import { NAV_BAR_HEIGHT } from "#/domain/constants/sizes";
import { useScreen } from "#/navigation/useScreen";
import { tell } from "#/platform/services/tell";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";
import { strings } from "#/strings/tableB";
import { KelvoTabView } from "#/ui/bars/KelvoTabView";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useLoad } from "#/ui/hooks/useLoad";
import { usePolling } from "#/ui/hooks/usePolling";
import { useRenewal } from "#/ui/hooks/useRenewal";
import { GroupsTab } from "../groups/GroupsTab";
import { useFeedPages } from "../list/useFeedPages";
import { useFeedExperiments } from "../useFeedExperiments";
import { HomeBar } from "./HomeBar";
import { Timeline } from "./Timeline";
import { useEnrolment } from "./useEnrolment";

/**
 * The order counts: index 0 is the timeline and index 1 the groups. The link parameter, the jump
 * to the groups and the isActive check below all rely on these numbers.
 */
const tabs = [
  { key: "timeline", title: strings.all_activity.toUpperCase() },
  { key: "groups", title: strings.groups.toUpperCase() },
] as const;

/** The first screen of the worker app: what the member's groups write, and the groups. */
export function FeedScene() {
  const userId = useWorkerState(({ me }) => me.id);
  // Has three cases: true shows the bar, false shows nothing, and undefined, while the answer is
  // open, leaves an empty space of the bar's height. If the bar then comes, the body needn't jump
  // down.
  const { homeTabNavBarEnabled } = useFeedExperiments();
  const enrolment = useEnrolment();

  // Reports once for each mount, also when enrolment is still running or fails.
  useEffect(() => {
    tell("uxcam screen", { name: "FeedScene" });
    feedAnalytics.analyticsScreen.feedHome();
  }, []);

  function renderBody() {
    if (enrolment.isFirst) return activityIndicator("large");
    if (enrolment.error) return <TryAgain {...enrolment} />;
    // Tabs takes a plain number, so its requests needn't deal with a missing id. Without one the
    // body stays empty.
    return userId ? <Tabs userId={userId} /> : null;
  }

  return (
    <View style={{ flex: 1 }}>
      {homeTabNavBarEnabled ? <HomeBar /> : null}
      {homeTabNavBarEnabled === undefined ? <View style={{ height: NAV_BAR_HEIGHT }} /> : null}
      {renderBody()}
    </View>
  );
}

function Tabs({ userId }: { userId: number }) {
  const dispatch = useAppDispatch();
  const [index, setIndex] = useLinkedTab();
  const { feedRankingName } = useFeedExperiments();
  // The first function requests a page from a given offset; the second picks from the feed state
  // how many posts there are, where the next page begins and whether the end is reached. The posts
  // themselves are read by Timeline.
  const timeline = useFeedPages(
    (offset) =>
      dispatch(
        FeedActions.getStreamFeed(userId, INITIAL_POST_FETCH_LIMIT, offset, feedRankingName),
      ),
    ({ postAllIds, postOffset, allPostsFetched }) => ({
      count: postAllIds.length,
      offset: postOffset,
      isComplete: allPostsFetched,
    }),
  );
  // Loaded here and not in the groups tab, which renders nothing until it is first opened. The
  // list can thus be ready by then.
  const myGroups = useLoad(() => dispatch(FeedActions.getMyGroups(GROUP_FETCH_LIMIT, 0)));
  useRenewal(myGroups.reload);
  // Placed in Tabs, so it starts only after enrolment has settled and a user id is known.
  usePolling(() => dispatch(FeedActions.subscribeToNotificationFeed(userId)));

  return (
    <KelvoTabView
      routes={tabs}
      index={index}
      onIndexChange={setIndex}
      isSwipeEnabled={false}
      renderScene={({ key }) =>
        key === "timeline" ? (
          <Timeline pages={timeline} onGoToGroups={() => setIndex(1)} />
        ) : (
          <GroupsTab isActive={index === 1} myGroups={myGroups} />
        )
      }
    />
  );
}

/** A link can ask for one of the tabs, also while they are open, and for the same one again. */
function useLinkedTab() {
  const { params, setParams } = useScreen("FeedHome");
  const asked = params.initialTab;
  // Taken from the parameter at once, so that a link to the groups doesn't show the timeline
  // first. Only 1 selects the groups; any other value selects the timeline.
  const [index, setIndex] = useState(asked === 1 ? 1 : 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the parameter is cleared at once.
  useEffect(() => {
    // Clearing the parameter below runs this effect again with undefined. Without this return, a
    // link to tab 1 would set the index to 1 and then straight back to 0.
    if (asked === undefined) return;
    // A second link to the same tab is noticed only because the value goes from undefined to 1
    // again; left at 1, it wouldn't change and the effect wouldn't run.
    setParams({ initialTab: undefined });
    setIndex(asked === 1 ? 1 : 0);
  }, [asked]);
  return [index, setIndex] as const;
}
