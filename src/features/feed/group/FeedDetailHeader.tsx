/*
 * Draws the block above a group's posts: the member count, the description and one button to join
 * or leave. It holds no state and sends nothing itself; the page that renders it owns both
 * actions.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { FeedGroup } from "#/domain/records/feed";
import { strings } from "#/strings/tableB";
import { BodyText2 } from "#/ui/typography/Typography";
import { ButtonSmall } from "../kit/ButtonSmall";
import { FeedMemberCount } from "../kit/FeedMemberCount";

type Props = {
  group: FeedGroup;
  memberCount?: number;
  /**
   * The busy flag and the action come as one, so the button can show that joining is under way.
   */
  join: { isBusy: boolean; run: () => void };
  /**
   * Leaving has no busy flag here: in FeedDetailScene this opens the sheet that asks first.
   */
  onLeave: () => void;
};

/** What the group is about, and the way in or out. */
export function FeedDetailHeader({ group, memberCount, join, onLeave }: Props) {
  // restrictActivity is looked at first and removes the button for members and others alike.
  // Otherwise a missing isFollowing counts as not following and offers to join.
  const { description, isFollowing, restrictActivity } = group;
  return (
    <View style={styles.block}>
      <FeedMemberCount memberCount={memberCount} />
      <BodyText2 style={{ textAlign: "center" }}>{description}</BodyText2>
      {restrictActivity ? null : (
        <View style={styles.button}>
          {isFollowing ? (
            <ButtonSmall type="outlinedDark" title={strings.leave_group} onPress={onLeave} />
          ) : (
            <ButtonSmall
              title={strings.join_group_long}
              isLoading={join.isBusy}
              onPress={join.run}
            />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: "center",
    gap: 5,
    padding: 10,
    borderBottomWidth: 10,
    borderBottomColor: colors.porcelain,
    backgroundColor: colors.salt,
  },
  button: { marginVertical: 10 },
});
