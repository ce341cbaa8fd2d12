/*
 * Asks for confirmation and then takes the member out of the group. The sheet runs the request
 * made by useLeave and shows its progress on the button; afterwards it closes and tells the page,
 * which decides where to go. The timeline is read anew as part of leaving.
 */
import { StyleSheet, View } from "react-native";
import type { FeedGroup } from "#/domain/records/feed";
import { isSuccess } from "#/state/api/call";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";
import { strings } from "#/strings/tableB";
import { ButtonHalfScreenWidth } from "#/ui/buttons/ButtonHalfScreenWidth";
import { useAct } from "#/ui/hooks/useAct";
import { Sheet } from "#/ui/modals/Sheet";
import { BodyText2, Header2 } from "#/ui/typography/Typography";
import { useReadTimeline } from "../groups/useGroup";

type Props = { visible: boolean; group: FeedGroup; onClose: () => void; onLeft: () => void };

/** Asks whether the member really wants to leave. */
export function UnfollowFeedModal({ visible, group, onClose, onLeft }: Props) {
  // The sheet is closed first, because onLeft in FeedDetailScene navigates away from the page that
  // holds it.
  const leave = useAct(useLeave(group), () => {
    onClose();
    onLeft();
  });
  // The heading also names the sheet. A group without a display name gives an empty name in it.
  const heading = strings.leave_group_heading(group.displayName ?? "");
  // While leaving is under way, the stay button is disabled so that it can't close the sheet over
  // a running request.
  return (
    <Sheet
      visible={visible}
      name={heading}
      onRequestClose={onClose}
      foot={
        <View style={styles.buttons}>
          <ButtonHalfScreenWidth
            type="bordered"
            title={strings.leave_group.toUpperCase()}
            isLoading={leave.isBusy}
            onPress={leave.run}
          />
          <ButtonHalfScreenWidth
            title={strings.stay_in_group.toUpperCase()}
            isDisabled={leave.isBusy}
            onPress={onClose}
          />
        </View>
      }
    >
      <Header2 role="heading">{heading}</Header2>
      <BodyText2 style={{ marginTop: 10 }}>{strings.leave_group_subheading}</BodyText2>
    </Sheet>
  );
}

function useLeave({ feedSlug, name, feedId }: FeedGroup) {
  const dispatch = useAppDispatch();
  const readTimeline = useReadTimeline();
  return async () => {
    // carryOut gets the request together with a way to check its effect: the group's details,
    // where a false or missing isFollowing means that the member is out.
    const result = await dispatch(
      carryOut(
        FeedActions.leaveGroup(feedSlug, name, feedId),
        whether(FeedActions.getFeedDetails(feedSlug, name), ({ isFollowing }) => !isFollowing),
      ),
    );
    // Leaving counts as finished after the timeline has been read, so the button stays busy until
    // then. What is returned is still the result of leaving, and after a failure the timeline is
    // left alone.
    if (isSuccess(result)) await readTimeline();
    return result;
  };
}

const styles = StyleSheet.create({
  buttons: { flexDirection: "row", paddingHorizontal: 13, paddingBottom: 15 },
});
