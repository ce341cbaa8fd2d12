/*
 * Draws one comment, with its author, age and options button above the text. Presses on the button
 * and on links go up to the caller, while a press on the author opens the profile from here. The
 * component is memoized, so callers should pass callbacks that stay the same, or each row is drawn
 * again whenever its parent is.
 */
import { memo } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { contentOf } from "#/domain/feed/content";
import type { FeedComment } from "#/domain/records/feed";
import { navigate } from "#/navigation/navigation";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { MoreOptionsIcon } from "#/ui/icons/feed";
import { BodyText1, BodyText2 } from "#/ui/typography/Typography";
import { FeedAuthor } from "../post/FeedAuthor";
import { FeedText } from "../post/FeedText";
import { useTimeAgo } from "../useTimeAgo";
import type { Item } from "./useItemOptions";

type Props = {
  comment: FeedComment;
  isEditing: boolean;
  onPressMore: (item: Item) => void;
  onPressUrl: (url: string, commentId: string) => void;
};

export const FeedPostComment = memo(function FeedPostComment({
  comment,
  isEditing,
  onPressMore,
  onPressUrl,
}: Props) {
  const namesPeople = useWorkerState(
    ({ me }) => me.experiments.FeedMentionsParsing?.feedMentionsParsingEnabled,
  );
  // The mark for an edited comment appears when `updated_at` is there and differs from
  // `created_at`; equal times mean that nothing was changed. `user_id` is made a number for the
  // profile page.
  const { id, user, user_id, created_at, updated_at, data } = comment;
  const timeAgo = useTimeAgo(created_at ?? "");
  // An empty rich text falls back to the plain one. With the experiment off, or no mentions in the
  // comment, the list is empty and no names are passed on.
  const parts = contentOf(data.richText || data.text || "", (namesPeople && data.mentions) || []);
  return (
    <View role="article" style={[styles.row, isEditing && styles.edited]}>
      <View style={styles.head}>
        <FeedAuthor
          user={user}
          onPress={() => navigate("KelvoProfile", { userId: Number(user_id) })}
        >
          <BodyText1>{` • ${timeAgo}`}</BodyText1>
        </FeedAuthor>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.more}
          hitSlop={15}
          onPress={() => onPressMore({ comment })}
          style={({ pressed }) => pressed && { opacity: 0.2 }}
        >
          <MoreOptionsIcon />
        </Pressable>
      </View>
      <View style={styles.body}>
        <BodyText1 dark>
          <FeedText parts={parts} onPressUrl={(url) => onPressUrl(url, id)} />
        </BodyText1>
        {updated_at && updated_at !== created_at ? (
          <BodyText2>{`(${strings.edited})`}</BodyText2>
        ) : null}
      </View>
    </View>
  );
});

/**
 * `edited` comes after `row` where both are applied, so its background wins while the comment is
 * being changed.
 */
const styles = StyleSheet.create({
  row: {
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.ash,
    backgroundColor: colors.salt,
  },
  edited: { backgroundColor: colors.qvBgGreen },
  head: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingLeft: 18.5,
    paddingRight: 18,
  },
  body: { paddingLeft: 67.5, paddingRight: 18 },
});
