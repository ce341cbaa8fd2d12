/*
 * Explains why a group is closed and offers what the member can do about it. Membership in the
 * store's list of qualified groups decides both the buttons and the text: join or preview for
 * those who qualify, otherwise the reason and a link to the profile. The actions come from the
 * page, which also controls whether the sheet is visible. Dismissing the sheet and following the
 * link are reported as different events.
 */
import { StyleSheet, View } from "react-native";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { QUALIFIED_FEED_IDS } from "#/domain/constants/feed";
import type { FeedGroup } from "#/domain/records/feed";
import { navigate } from "#/navigation/navigation";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { ButtonTall } from "#/ui/buttons/ButtonTall";
import { Sheet } from "#/ui/modals/Sheet";
import { BodyText1, Caption, Header2, Header3 } from "#/ui/typography/Typography";
import { FeedMemberCount } from "../kit/FeedMemberCount";
import { factsOf } from "./useGroup";

/**
 * Two groups have a text on the role they ask for. For any other id the lookup gives undefined,
 * which React renders as nothing, and the general sentences stand alone.
 */
const roleTexts = {
  [QUALIFIED_FEED_IDS.BOH]: strings.role_closed_group_description_boh,
  [QUALIFIED_FEED_IDS.FOH]: strings.role_closed_group_description_foh,
};

type Props = {
  visible: boolean;
  group: FeedGroup;
  /**
   * It may be missing, for the sheet can open before a count is known.
   */
  memberCount?: number;
  onClose: () => void;
  join: { isBusy: boolean; run: () => void };
  onPreview: () => void;
};

/** Explains a closed group. Who qualifies can join at once. */
export function ClosedGroupModal({ visible, group, memberCount, onClose, join, onPreview }: Props) {
  // The full feed id is compared, so the list must hold ids in the same form as the group's
  // record.
  const isQualified = useWorkerState(({ feed }) => feed.qualifiedGroupIds.includes(group.feedId));
  const { closedGroupModalClosed, closedGroupModalMeTabLinkPressed } = feedAnalytics.analyticsTrack;

  function close() {
    onClose();
    // The event also tells whether the member qualified, since both kinds of member can dismiss
    // the sheet.
    closedGroupModalClosed({ ...factsOf(group), isQualified });
  }

  function openProfile() {
    // In FeedDetailScene onClose goes back, so the group's page is left before the profile opens.
    // The other way round, the step back would come after the profile was already open. This calls
    // onClose and not close, so that following the link is not also counted as dismissing.
    onClose();
    navigate("Profile");
    closedGroupModalMeTabLinkPressed(factsOf(group));
  }

  // A request to close and the single button both run close and are reported. Join and preview
  // don't close anything themselves: the sheet stays until the page sets visible to false, which
  // lets the join button show that it is busy.
  return (
    <Sheet
      visible={visible}
      name={strings.what_are_closed_groups}
      onRequestClose={close}
      foot={
        <View style={styles.buttons}>
          {isQualified ? (
            <>
              <ButtonTall
                title={strings.join_group_long.toUpperCase()}
                isLoading={join.isBusy}
                onPress={join.run}
                style={styles.half}
              />
              <ButtonTall
                type="outlined"
                title={strings.preview.toUpperCase()}
                onPress={onPreview}
                style={styles.half}
              />
            </>
          ) : (
            <ButtonTall title={strings.got_it_action} onPress={close} style={styles.half} />
          )}
        </View>
      }
    >
      <View style={styles.content}>
        <Header3 role="heading">{strings.what_are_closed_groups}</Header3>
        <BodyText1>{strings.closed_group_description}</BodyText1>
        <Header2>{group.displayName}</Header2>
        <FeedMemberCount memberCount={memberCount} />
        <BodyText1>{group.description}</BodyText1>
        {isQualified ? null : (
          <BodyText1>
            {roleTexts[group.feedId as keyof typeof roleTexts]}
            {strings.closed_group_not_qualified_part_1}
            <Caption role="link" onPress={openProfile}>
              {strings.update_your_work_history}
            </Caption>
            {strings.closed_group_not_qualified_part_2}
          </BodyText1>
        )}
      </View>
    </Sheet>
  );
}

/**
 * With flex 1 two buttons share the row equally, and a single one fills it.
 */
const styles = StyleSheet.create({
  content: { alignItems: "flex-start", gap: 10 },
  buttons: { flexDirection: "row", gap: 10, paddingHorizontal: 15, paddingBottom: 15 },
  half: { flex: 1 },
});
