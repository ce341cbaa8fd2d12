/*
 * Draws a strip that says where and when a post was made, and under it the author. On a group's
 * own page the strip shrinks to the time alone; elsewhere the group name is a link beside the
 * time. Presses go to the helpers that navigate and report, though a caller can replace the one
 * for the group.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { EVERYONE_GROUP_DISPLAY_NAME } from "#/domain/constants/feed";
import type { FeedPost } from "#/domain/records/feed";
import { strings } from "#/strings/tableB";
import { BodyText2 } from "#/ui/typography/Typography";
import { useTimeAgo } from "../useTimeAgo";
import { FeedAuthor } from "./FeedAuthor";
import { openGroupOf, openPoster } from "./openFromPost";

type Props = {
  post: FeedPost;
  /** On the page of a group nobody needs its name. */
  belongsTo?: string;
  /**
   * Left out, it falls back to openGroupOf with this post and no context.
   */
  onPressGroup?: () => void;
};

/** Who posted it, where and when. */
export function FeedPostHeader({ post, belongsTo, onPressGroup = () => openGroupOf(post) }: Props) {
  // Here the time follows another word in one sentence, so its first letter is lowered: "Just now"
  // would become "just now". In the other layout it stands alone and keeps its capital.
  const isOnGroupPage = belongsTo === "group";
  // The hook also subscribes to the minute clock, so the header draws itself again while it stays
  // on screen.
  const timeAgo = useTimeAgo(post.time);
  return (
    <>
      <View style={styles.strip}>
        {isOnGroupPage ? (
          <BodyText2>
            {`${strings.posted} `}
            <BodyText2 bold>{timeAgo.charAt(0).toLowerCase() + timeAgo.slice(1)}</BodyText2>
          </BodyText2>
        ) : (
          <>
            <Pressable
              accessibilityRole="link"
              hitSlop={10}
              onPress={onPressGroup}
              style={{ flexShrink: 1 }}
            >
              <BodyText2>
                {`${strings.posted_to} `}
                <BodyText2 bold>
                  {post.feed?.data?.displayName || EVERYONE_GROUP_DISPLAY_NAME}
                </BodyText2>
              </BodyText2>
            </Pressable>
            <BodyText2 bold>{timeAgo}</BodyText2>
          </>
        )}
      </View>
      <View style={styles.author}>
        <FeedAuthor user={post.actor} onPress={() => openPoster(post)} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    justifyContent: "space-between",
    gap: 10,
    paddingVertical: 12,
    paddingLeft: 10,
    paddingRight: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.porcelain,
  },
  author: { flexDirection: "row", paddingTop: 10, paddingHorizontal: 10 },
});
