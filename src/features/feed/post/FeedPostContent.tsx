/*
 * Splits the text of a post into parts, draws them with a button that unfolds a long one, and puts
 * the media below. Text and media share one closure for pressed addresses, which adds the post
 * before the caller's handler runs. The state kept here is the id of the unfolded post, held by
 * the text half.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { contentOf, shorten, textOfPost } from "#/domain/feed/content";
import type { FeedPost } from "#/domain/records/feed";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { BodyText1 } from "#/ui/typography/Typography";
import { FeedText } from "./FeedText";
import { PostMedia } from "./PostMedia";

type Props = {
  post: FeedPost;
  onPressUrl: (url: string, post: FeedPost) => void;
  /** The text or the photo was pressed. */
  onPress?: () => void;
};

/** The text of a post, and below it its photo or the preview of its link. */
export function FeedPostContent({ post, onPressUrl, onPress }: Props) {
  const openLink = (url: string) => onPressUrl(url, post);
  return (
    <View>
      <PostText post={post} onPressUrl={openLink} onPress={onPress} />
      <PostMedia post={post} onPressUrl={openLink} onPress={onPress} />
    </View>
  );
}

type PartProps = Pick<Props, "post" | "onPress"> & { onPressUrl: (url: string) => void };

function PostText({ post, onPressUrl, onPress }: PartProps) {
  const namesPeople = useWorkerState(
    ({ me }) => me.experiments.FeedMentionsParsing?.feedMentionsParsingEnabled,
  );
  // A list uses the same row again for another post, which begins as a short one.
  const [expandedId, setExpandedId] = useState<string | null>(null);
  // With the experiment off or no mentions on the post, contentOf gets an empty list. No parts at
  // all means no text block, so its padding does not show above a lone photo.
  const parts = contentOf(textOfPost(post), (namesPeople && post.mentions) || []);
  if (parts.length === 0) return null;
  // A falsy result means there is nothing to fold: the full parts are drawn and the button is left
  // out.
  const short = shorten(parts);
  // With "a" unfolded, a row that now holds "b" compares "a" to "b" and starts folded, without an
  // effect to reset it.
  const isExpanded = expandedId === post.id;
  return (
    <BodyText1 dark onPress={onPress} style={styles.text}>
      <FeedText parts={(!isExpanded && short) || parts} onPressUrl={onPressUrl} />
      {short ? (
        <Text
          role="button"
          onPress={() => setExpandedId(isExpanded ? null : post.id)}
          style={{ color: colors.basil }}
        >
          {isExpanded ? `...${strings.less}` : `${strings.more}...`}
        </Text>
      ) : null}
    </BodyText1>
  );
}

const styles = StyleSheet.create({ text: { paddingVertical: 10, paddingHorizontal: 16 } });
