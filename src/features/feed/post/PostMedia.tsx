/*
 * Draws one picture under a post: its first photo if that can be shown, or else the preview image
 * of a link. A press on the photo goes to the handler for the post, and a press on the preview
 * hands over the address. When neither has what it needs, nothing is drawn.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import {
  FEED_IMAGE_PREVIEW_MAX_DIMENSION,
  FEED_PHOTO_SIZE_LIMIT,
  OG_IMAGE_HEIGHT_RATIO,
} from "#/domain/constants/feed";
import { getHostnameUrl } from "#/domain/feed/links";
import type { FeedPost } from "#/domain/records/feed";
import { device } from "#/platform/device/device";
import { Picture } from "#/platform/views/Picture";
import { strings } from "#/strings/tableB";
import { BodyText2 } from "#/ui/typography/Typography";

/**
 * Read once when the module loads, so a later change of the window does not alter these sizes.
 */
const { width: WIDTH } = device.window;

type Props = { post: FeedPost; onPressUrl: (url: string) => void; onPress?: () => void };

/** The photo of a post, or else the preview of its link. */
export function PostMedia({ post, onPressUrl, onPress }: Props) {
  const { url, ogData, attachments } = post.object.data ?? {};
  const photo = attachments?.images?.[0];
  // A photo of unknown size may be huge.
  if (photo?.photoUrl && photo.size <= FEED_PHOTO_SIZE_LIMIT) {
    const { photoUrl, width, height } = photo;
    // A zero or missing side would make the height below useless. The post then shows no media,
    // not even its link.
    if (!width || !height) return null;
    // Keeps the proportions up to a ceiling. On a window 400 wide, a photo of 1000 by 500 gets a
    // height of 200; a very tall one stops at the maximum and is cropped by "cover".
    const shown = Math.min((WIDTH * height) / width, FEED_IMAGE_PREVIEW_MAX_DIMENSION);
    return (
      <Pressable
        accessibilityRole="imagebutton"
        accessibilityLabel={strings.post}
        onPress={onPress}
      >
        <Picture uri={photoUrl} fit="cover" style={{ width: WIDTH, height: shown }} />
      </Pressable>
    );
  }
  // Also reached when the photo is over the limit or its size is undefined, since that comparison
  // is false.
  const link = ogData?.url || url;
  const image = ogData?.images?.[0]?.image;
  const title = ogData?.title;
  if (!link || !image || !title) return null;
  return (
    <Pressable accessibilityRole="link" accessibilityLabel={title} onPress={() => onPressUrl(link)}>
      <Picture uri={image} style={styles.preview} />
      {attachments?.hideLinkPreview ? null : (
        <View style={styles.caption}>
          <BodyText2 bold numberOfLines={1}>
            {title}
          </BodyText2>
          <BodyText2 numberOfLines={1}>{getHostnameUrl(link)}</BodyText2>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  preview: {
    width: WIDTH,
    height: WIDTH * OG_IMAGE_HEIGHT_RATIO,
    backgroundColor: colors.porcelain,
  },
  caption: {
    minHeight: 54,
    paddingTop: 8,
    paddingBottom: 10,
    paddingHorizontal: 13,
    backgroundColor: "#E7E7E7",
  },
});
