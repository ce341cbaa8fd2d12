/*
 * Requests the groups recommended to the member and shows them as a horizontal strip of cards. The
 * hook dispatches the requests and reads the groups back from the feed state, so the strip follows
 * that state and not the answers themselves. The component dispatches nothing: it gets the hook's
 * whole result as a prop, which lets its parent use the same list and flags. When there are no
 * groups, it chooses between a spinner, a retry and the parent's children.
 */
import { type ReactNode, useEffect } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { GROUP_FETCH_LIMIT } from "#/domain/constants/feed";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";
import { getRecommendedGroups } from "#/state/social/feed/selectors";
import { strings } from "#/strings/tableB";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useBusy } from "#/ui/hooks/useBusy";
import { useLoad } from "#/ui/hooks/useLoad";
import { useRenewal } from "#/ui/hooks/useRenewal";
import { BodyText2 } from "#/ui/typography/Typography";
import { RecommendedGroup } from "./RecommendedGroup";

/** Groups that the member may like. Joining takes one off, and leaving one empties the list. */
export function useRecommendedGroups() {
  const dispatch = useAppDispatch();
  const groups = useWorkerState(({ feed }) => getRecommendedGroups(feed));
  const { recommendedGroupsOffset: offset, allRecommendedGroupsFetched: isComplete } =
    useWorkerState(({ feed }) => feed);
  const first = useLoad(() => dispatch(FeedActions.getRecommendedGroups(GROUP_FETCH_LIMIT, 0)));
  useRenewal(first.reload);
  const more = useBusy<true>();

  // The list has run dry although the state doesn't say that all groups were fetched, for example
  // after the member joined the last loaded card. During the first load, or after an error, an
  // empty list doesn't count as this.
  const isEmptied = groups.length === 0 && !isComplete && !first.isFirst && !first.error;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once each time.
  useEffect(() => {
    // Depends on the flag alone, so it asks once when the flag turns true. If the answer brings no
    // groups, the flag stays true and no loop of requests begins.
    if (isEmptied) first.reload();
  }, [isEmptied]);

  return {
    ...first,
    groups,
    isEmptied,
    loadMore() {
      // During a reload from offset 0, the offset held here still belongs to the list before it,
      // so no further page is asked for until the reload is over.
      if (isComplete || first.isLoading) return;
      more.run(true, () => dispatch(FeedActions.getRecommendedGroups(GROUP_FETCH_LIMIT, offset)));
    },
  };
}

type Props = {
  recommended: ReturnType<typeof useRecommendedGroups>;
  /** When there is no group left to join. */
  children: ReactNode;
};

export function ExploreGroups({ recommended, children }: Props) {
  const { groups, isEmptied, isFirst, isLoading, error, reload, loadMore } = recommended;
  if (groups.length === 0) {
    // A reload counts as a spinner only if the list ran dry. With zero groups and everything
    // fetched, isEmptied is false, so the children stay in place while a renewal runs.
    if (isFirst || (isEmptied && isLoading)) {
      return <View style={styles.spinner}>{activityIndicator("large")}</View>;
    }
    // Still dry after the refill ended: a retry is offered even without an error, since more
    // groups may exist. The children appear only when there is neither an error nor anything left
    // to fetch.
    return error || isEmptied ? <TryAgain error={error} reload={reload} /> : children;
  }
  return (
    <>
      <BodyText2 style={styles.text}>{strings.explore_groups_description}</BodyText2>
      <FlatList
        horizontal
        scrollsToTop={false}
        data={groups}
        keyExtractor={({ feedId }) => feedId}
        renderItem={({ item }) => <RecommendedGroup group={item} />}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        onScrollEndDrag={feedAnalytics.analyticsTrack.recommendedGroupsListScrolled}
      />
    </>
  );
}

const styles = StyleSheet.create({
  spinner: { height: 200 },
  text: { paddingTop: 15, paddingHorizontal: 20 },
  strip: { gap: 10, paddingVertical: 15, paddingHorizontal: 20 },
});
