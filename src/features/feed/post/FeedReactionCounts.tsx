/*
 * Shows the likes and comments of a post as two small buttons, each left out when its count is
 * missing or zero. Pressing the likes opens the list of who reacted, while the caller decides what
 * the comments do. Both are drawn by one shared component that takes the icon as its child.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import type { HeldPost } from "#/state/social/feed/FeedState";
import { strings } from "#/strings/tableB";
import { CommentIcon, LikedIcon, LikeIcon } from "#/ui/icons/feed";
import { Caption } from "#/ui/typography/Typography";

type Props = { post: HeldPost; onPressComments?: () => void };

/** How many like a post, and how many comments it has. */
export function FeedReactionCounts({ post, onPressComments }: Props) {
  // A post without counts gives two undefined values, which the check below treats like zeros.
  const { like, comment } = post.reaction_counts ?? {};
  // The colour and icon follow the member's own like ids in the post. A wish held by useLike is
  // not read here.
  const isLiked = Boolean(post.ownLikeIds?.length);
  // Without this an empty row would still take up 26 points of vertical padding.
  if (!like && !comment) return null;
  return (
    <View style={styles.row}>
      {like ? (
        <Count
          count={like}
          name={strings.likes}
          color={isLiked ? colors.basil : colors.steel}
          onPress={() => navigate("FeedReactionDetail", { postId: post.id })}
        >
          {isLiked ? <LikedIcon /> : <LikeIcon color={colors.steel} />}
        </Count>
      ) : null}
      {comment ? (
        <Count
          count={comment}
          name={strings.comment}
          color={colors.steel}
          onPress={onPressComments}
        >
          <CommentIcon color={colors.steel} />
        </Count>
      ) : null}
    </View>
  );
}

type CountProps = {
  count: number;
  /** Of what, for screen readers. */
  name: string;
  color: string;
  onPress?: () => void;
  children: ReactNode;
};

/**
 * The label joins number and name, such as "3" and the name of the likes, because the icon says
 * nothing to a screen reader.
 */
const Count = ({ count, name, color, onPress, children }: CountProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${count} ${name}`}
    hitSlop={10}
    onPress={onPress}
    style={({ pressed }) => [styles.count, pressed && { opacity: 0.2 }]}
  >
    {children}
    <Caption color={color}>{count}</Caption>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 15, paddingVertical: 13, paddingHorizontal: 16 },
  count: { flexDirection: "row", alignItems: "center", gap: 5 },
});
