/*
 * Puts a post together for a list: header, content, counts and the bar of actions. The content,
 * the comment count and the comment button all lead to the same place, the opened post. Because
 * the cell is memoized, it relies on the store keeping the record of an unchanged post as the same
 * object.
 */
import { memo } from "react";
import { View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { FeedPost } from "#/domain/records/feed";
import type { HeldPost } from "#/state/social/feed/FeedState";
import { FeedPostActionBar } from "./FeedPostActionBar";
import { FeedPostContent } from "./FeedPostContent";
import { FeedPostHeader } from "./FeedPostHeader";
import { FeedReactionCounts } from "./FeedReactionCounts";

type Props = {
  post: HeldPost;
  belongsTo: "timeline" | "group";
  /** Only members of the group like and comment. */
  isUnableToComment: boolean;
  /**
   * memo compares props by identity, so this and onPressUrl must stay the same functions between
   * renders for it to help.
   */
  onOpen: (post: FeedPost) => void;
  onPressUrl: (url: string, post: FeedPost) => void;
};

/** A post in a list. It is drawn again only when its own record changes. */
export const FeedPostCell = memo(function FeedPostCell({
  post,
  belongsTo,
  isUnableToComment,
  onOpen,
  onPressUrl,
}: Props) {
  // Binds the post here, so the list can give one and the same onOpen to all its rows.
  const open = () => onOpen(post);
  return (
    <View role="article" style={{ backgroundColor: colors.white }}>
      <FeedPostHeader post={post} belongsTo={belongsTo} />
      <FeedPostContent post={post} onPressUrl={onPressUrl} onPress={open} />
      <FeedReactionCounts post={post} onPressComments={open} />
      {isUnableToComment ? null : <FeedPostActionBar post={post} onPressComment={open} />}
    </View>
  );
});
