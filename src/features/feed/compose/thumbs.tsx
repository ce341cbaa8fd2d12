/*
 * Draws what is attached to a post being written, a photo or the preview of a link, with a button
 * over its corner to take it away. Both kinds hand their content to one shared frame, which places
 * the button and calls `onRemove`. Nothing is kept here, so the caller has to drop the photo or
 * link itself.
 */
import type { PropsWithChildren } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { OG_IMAGE_HEIGHT_RATIO } from "#/domain/constants/feed";
import { getHostnameUrl } from "#/domain/feed/links";
import { device } from "#/platform/device/device";
import type { Photo } from "#/platform/photos/photo";
import { Picture } from "#/platform/views/Picture";
import { strings } from "#/strings/tableB";
import { RemoveThumbIcon } from "#/ui/icons/feed";
import { BodyText2 } from "#/ui/typography/Typography";
import type { LinkPreview } from "./useLinkPreviews";

const { width: WINDOW_WIDTH } = device.window;
/**
 * The 30 is the frame's margin of 15 on both sides, so the two must change together: a window of
 * 390 gives 360. It is worked out once, when the module loads.
 */
const WIDTH = WINDOW_WIDTH - 30;

type Removable = { onRemove: () => void };

/**
 * The height follows the photo's own proportions: at a width of 360, a photo of 1000 by 500 is 180
 * high. `photo.width` must not be zero.
 */
export const PhotoThumb = ({ photo, onRemove }: Removable & { photo: Photo }) => (
  <Thumb onRemove={onRemove}>
    <Picture
      uri={photo.uri}
      style={{
        width: WIDTH,
        height: (WIDTH * photo.height) / photo.width,
        backgroundColor: colors.chalkboard,
      }}
    />
  </Thumb>
);

/**
 * Without a title, or with an empty one, the host name stands alone.
 */
export const LinkThumb = ({ preview, onRemove }: Removable & { preview: LinkPreview }) => (
  <Thumb onRemove={onRemove}>
    <Picture
      uri={preview.image}
      fit="cover"
      style={{ width: WIDTH, height: WINDOW_WIDTH * OG_IMAGE_HEIGHT_RATIO }}
    />
    <View style={styles.caption}>
      {preview.title ? (
        <BodyText2 bold numberOfLines={1}>
          {preview.title}
        </BodyText2>
      ) : null}
      <BodyText2 numberOfLines={1}>{getHostnameUrl(preview.link)}</BodyText2>
    </View>
  </Thumb>
);

/**
 * The button comes after the children so that it is drawn over them.
 */
const Thumb = ({ onRemove, children }: PropsWithChildren<Removable>) => (
  <View style={styles.thumb}>
    {children}
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={strings.remove_picture}
      hitSlop={20}
      onPress={onRemove}
      style={styles.remove}
    >
      <RemoveThumbIcon />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  thumb: { width: WIDTH, marginTop: 15, marginBottom: 10, marginHorizontal: 15 },
  caption: {
    paddingTop: 8,
    paddingBottom: 10,
    paddingHorizontal: 13,
    backgroundColor: colors.ash,
  },
  remove: { position: "absolute", top: -10, right: -5 },
});
