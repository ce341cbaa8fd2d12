/*
 * Puts the like and comment buttons under a post. useLike holds whether the post is liked and
 * switches it, while commenting is left to the caller. Both buttons share one component that
 * differs only in icon, name and action.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { device } from "#/platform/device/device";
import type { HeldPost } from "#/state/social/feed/FeedState";
import { strings } from "#/strings/tableB";
import { CommentIcon, LikedIcon, LikeIcon } from "#/ui/icons/feed";
import { Caption } from "#/ui/typography/Typography";
import { useLike } from "./useLike";

/**
 * Without onPressComment the comment button is still drawn, but a press on it has no effect.
 */
type Props = { post: HeldPost; onPressComment?: () => void };

/** What one can do with a post. */
export function FeedPostActionBar({ post, onPressComment }: Props) {
  const like = useLike(post);
  return (
    <View style={styles.bar}>
      <FeedPostReaction name={strings.like} isOn={like.isLiked} onPress={like.toggle}>
        {like.isLiked ? <LikedIcon /> : <LikeIcon />}
      </FeedPostReaction>
      <FeedPostReaction name={strings.comment} onPress={onPressComment}>
        <CommentIcon />
      </FeedPostReaction>
    </View>
  );
}

/**
 * isOn is for buttons that switch. Comment leaves it out, so aria-pressed stays undefined and a
 * screen reader does not take it for a toggle.
 */
type ReactionProps = { name: string; isOn?: boolean; onPress?: () => void; children: ReactNode };

const FeedPostReaction = ({ name, isOn, onPress, children }: ReactionProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={name}
    aria-pressed={isOn}
    hitSlop={{ top: 15, bottom: 15, left: 30, right: 30 }}
    onPress={onPress}
    style={({ pressed }) => [styles.reaction, pressed && { opacity: 0.2 }]}
  >
    {children}
    <Caption style={{ fontFamily: "ProximaNova-Bold" }}>{name}</Caption>
  </Pressable>
);

/**
 * The width is read once, when the module loads. At 390 the side padding is 27.3 each, which
 * leaves 335.4; two buttons of 120 then stand 95.4 apart, more than the 60 that their two side
 * hitSlops reach into the gap.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    justifyContent: "space-between",
    paddingHorizontal: device.window.width * 0.07,
    paddingBottom: 11,
    borderTopWidth: 1,
    borderTopColor: colors.smoke,
  },
  reaction: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 5,
    minWidth: 120,
    paddingTop: 14,
    paddingBottom: 13,
  },
});
