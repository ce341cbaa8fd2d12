/*
 * Shows one recommended group as a card that behaves in two ways. An open group can be joined or
 * previewed directly. For a closed one, a press first asks about the member's qualification, and
 * only then does a modal open that offers to join or preview. The card creates the join action and
 * the member count once and shares both with the modal, so the two can't disagree about them.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { colors } from "#/domain/constants/colors";
import { GROUP_PRIVACY_TYPES } from "#/domain/constants/feed";
import type { FeedGroup } from "#/domain/records/feed";
import { isRefusal, isSuccess } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";
import { strings } from "#/strings/tableB";
import { tellFailure } from "#/ui/dialogs/notify";
import { useBusy } from "#/ui/hooks/useBusy";
import { ClosedGroupIcon } from "#/ui/icons/feed";
import { BodyText2, Header2 } from "#/ui/typography/Typography";
import { ButtonSmall } from "../kit/ButtonSmall";
import { FeedMemberCount } from "../kit/FeedMemberCount";
import { ClosedGroupModal } from "./ClosedGroupModal";
import { factsOf, openGroup, useJoinGroup, useMemberCount } from "./useGroup";

const { closedGroupModalOpened, groupPreviewed } = feedAnalytics.analyticsTrack;

/** A card that introduces a group. */
export function RecommendedGroup({ group }: { group: FeedGroup }) {
  const memberCount = useMemberCount(group);
  // Whether the modal of a closed group is showing. An open group renders no modal.
  const [isExplained, setIsExplained] = useState(false);
  const close = () => setIsExplained(false);
  // Closing is passed as what follows the join, so that the modal doesn't outlive it. For an open
  // group the value is false already and nothing changes.
  const join = useJoinGroup(group, "Explore Groups", close);
  // Runs after the check has been answered and not on the press itself, so the report counts
  // modals shown, not presses.
  const qualification = useQualification(() => {
    setIsExplained(true);
    closedGroupModalOpened(factsOf(group));
  });
  // Whatever isn't marked as open is treated as closed, so an unfamiliar privacy type leads to the
  // check and not to a direct join.
  const isOpen = group.privacyType === GROUP_PRIVACY_TYPES.OPEN;

  // Used by the press on an open card, by its preview button, and by the modal, so that all three
  // open the group and report it alike.
  function preview() {
    openGroup(group);
    groupPreviewed(factsOf(group));
  }

  return (
    <Pressable
      // Screen readers go to its buttons.
      accessible={false}
      onPress={isOpen ? preview : qualification.check}
      style={styles.card}
    >
      <Header2>{group.displayName}</Header2>
      <FeedMemberCount memberCount={memberCount} />
      <BodyText2>{group.description}</BodyText2>
      <View style={styles.rest} />
      {isOpen ? (
        <View style={styles.row}>
          <ButtonSmall
            title={strings.join_group_short.toUpperCase()}
            isLoading={join.isBusy}
            onPress={join.run}
          />
          <ButtonSmall type="outlined" title={strings.preview} onPress={preview} />
        </View>
      ) : (
        <>
          <View style={styles.row}>
            <ClosedGroupIcon />
            <BodyText2>{strings.closed_group}</BodyText2>
          </View>
          <ButtonSmall
            width={225}
            title={strings.learn_more.toUpperCase()}
            isLoading={qualification.isChecking}
            onPress={qualification.check}
          />
          <ClosedGroupModal
            visible={isExplained}
            group={group}
            memberCount={memberCount}
            onClose={close}
            join={join}
            onPreview={() => {
              // Visibility is state of this card, and opening the group doesn't reset it. Unless
              // it is closed first, the modal would still be set to show.
              close();
              preview();
            }}
          />
        </>
      )}
    </Pressable>
  );
}

/** Whether the member's work history opens closed groups to them. */
function useQualification(onChecked: () => void) {
  const dispatch = useAppDispatch();
  // There is only one check for each card, so the value true is enough to mark it. While nothing
  // runs, busy is null.
  const checking = useBusy<true>();
  return {
    isChecking: checking.busy !== null,
    // The request goes out again with each check; no earlier answer is kept here. A success and a
    // refusal both count as an answer and lead to onChecked, which isn't told which of them it
    // was. Any other failure is shown to the member, and the modal stays closed.
    async check() {
      const result = await checking.run(true, () =>
        dispatch(FeedActions.getQualifiedGroupsFromWorkHistory()),
      );
      // The run can end without a result; then neither the modal nor a message appears.
      if (!result) return;
      // Without an answer, members would read that they don't qualify for their own group.
      if (isSuccess(result) || isRefusal(result)) onChecked();
      else tellFailure(result);
    },
  };
}

const styles = StyleSheet.create({
  card: {
    width: 260,
    gap: 8,
    padding: 15,
    borderRadius: 4,
    backgroundColor: colors.porcelain,
  },
  rest: { flex: 1 },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 10 },
});
