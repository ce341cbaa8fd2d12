/*
 * Lists the groups that the member belongs to, with a button that fetches further pages. The
 * parent loads the first page and passes that load in, while this component requests only the
 * later ones. Both end up in the feed state, from which the rows are read. A row finds its own
 * member count and opens its group when pressed.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { colors } from "#/domain/constants/colors";
import { GROUP_FETCH_LIMIT } from "#/domain/constants/feed";
import type { FeedGroup } from "#/domain/records/feed";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";
import { getMyGroups } from "#/state/social/feed/selectors";
import { strings } from "#/strings/tableB";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useAct } from "#/ui/hooks/useAct";
import type { useLoad } from "#/ui/hooks/useLoad";
import { BodyText1, BodyText2 } from "#/ui/typography/Typography";
import { ButtonText } from "../kit/ButtonText";
import { FeedMemberCount } from "../kit/FeedMemberCount";
import { factsOf, openGroup, useMemberCount } from "./useGroup";

/** The groups that the member belongs to. The home has asked for the first ones. */
export function MyGroups({ first }: { first: ReturnType<typeof useLoad> }) {
  const dispatch = useAppDispatch();
  const groups = useWorkerState(({ feed }) => getMyGroups(feed));
  // The offset and the end marker come from the state, so this component counts no pages itself.
  // The button disappears once everything is fetched.
  const { myGroupsOffset, allMyGroupsFetched } = useWorkerState(({ feed }) => feed);
  // The second function is empty because nothing remains to be done afterwards: the new rows
  // arrive through the selector above.
  const more = useAct(
    () => dispatch(FeedActions.getMyGroups(GROUP_FETCH_LIMIT, myGroupsOffset)),
    () => {},
  );
  // Only the first load hides the list behind a spinner; a later reload leaves the rows in place
  // while it runs.
  if (first.isFirst) return <View style={styles.spinner}>{activityIndicator("large")}</View>;
  // An error replaces the whole list, including rows that are already in the state. The spread
  // hands the error and the reload to the retry.
  if (first.error) return <TryAgain {...first} />;
  return (
    <>
      {groups.map((group) => (
        <MyGroup key={group.feedId} group={group} />
      ))}
      {allMyGroupsFetched ? null : (
        <View style={styles.more}>
          {more.isBusy ? (
            activityIndicator("small")
          ) : (
            <ButtonText title={strings.show_more_groups} shouldShowDownArrow onPress={more.run} />
          )}
        </View>
      )}
    </>
  );
}

/**
 * A component of its own because each group needs its own call of useMemberCount, and hooks can't
 * be called in a loop over a list that changes its length.
 */
function MyGroup({ group }: { group: FeedGroup }) {
  const memberCount = useMemberCount(group);
  function open() {
    openGroup(group);
    feedAnalytics.analyticsTrack.groupViewed({ ...factsOf(group), viewedFrom: "MyGroups" });
  }
  return (
    <Pressable
      accessibilityRole="button"
      onPress={open}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.2 }]}
    >
      <BodyText1 bold>{group.displayName}</BodyText1>
      <FeedMemberCount memberCount={memberCount} />
      <BodyText2>{group.description}</BodyText2>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 5,
    paddingVertical: 15,
    paddingHorizontal: 20,
    borderBottomWidth: 2,
    borderBottomColor: colors.porcelain,
  },
  more: { minHeight: 27, marginVertical: 15 },
  spinner: { height: 100 },
});
