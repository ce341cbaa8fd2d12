import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Picture } from "#/platform/views/Picture";
import { AvatarPlaceholder } from "../artwork/AvatarPlaceholder";

type Props = {
  source?: { uri?: string | null } | null;
  /** The edge of a square box. */
  size?: number;
  width?: number;
  height?: number;
  /** Rounded ones, which make the box a circle. */
  hasCorners?: boolean;
  /** Shown while there is no address. */
  placeholderImg?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The photo of a person, a logo or another picture in a box of fixed size. */
export function AsyncImage({
  source,
  size = 0,
  width = size,
  height = size,
  hasCorners = true,
  placeholderImg = <AvatarPlaceholder size={Math.min(width, height)} />,
  style,
}: Props) {
  const box = { width, height, borderRadius: hasCorners ? size / 2 : 0 };
  return (
    <View style={[styles.box, box, style]}>
      {source?.uri ? <Picture uri={source.uri} style={box} /> : placeholderImg}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
});
