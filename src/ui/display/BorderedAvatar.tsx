/*
 * Sets a square `AsyncImage` inside a slightly larger round `View`, whose border is the ring.
 * While `uploading` is true the photo's address is held back, so the placeholder shows, and a
 * layer with `children` covers the photo's place.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { AsyncImage } from "./AsyncImage";

const BASE = 48;

type Props = {
  photoUrl?: string | null;
  /** Times 48 points. */
  scale?: number;
  /** While a new photo is on its way, `children` stand over the placeholder. */
  uploading?: boolean;
  /**
   * Left undefined, it takes the default of `AsyncImage`, an avatar placeholder of the photo's
   * size.
   */
  placeholderImg?: ReactNode;
  /**
   * Only the color of the ring goes. The border keeps its width, so the layout is the same with
   * and without it.
   */
  shouldHideBorder?: boolean;
  children?: ReactNode;
};

/** A round photo in a ring. */
export function BorderedAvatar({
  photoUrl,
  scale = 2,
  uploading = false,
  placeholderImg,
  shouldHideBorder = false,
  children,
}: Props) {
  // With the default scale of 2 the photo is 96 points wide and the ring 102, as its border takes
  // 3 on either side.
  const size = BASE * scale;
  return (
    <View
      style={[
        styles.ring,
        { width: size + 6, height: size + 6, borderRadius: size },
        shouldHideBorder && { borderColor: "transparent" },
      ]}
    >
      <AsyncImage
        source={uploading ? null : { uri: photoUrl }}
        size={size}
        placeholderImg={placeholderImg}
      />
      {uploading ? <View style={styles.over}>{children}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 3,
    borderColor: colors.salt,
  },
  over: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
