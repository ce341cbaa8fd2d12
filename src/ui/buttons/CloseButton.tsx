/*
 * Draws a cross pinned to a top corner of its container. It is positioned absolutely and takes no
 * room in the layout, so content beside it has to keep clear by itself.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { strings } from "#/strings/tableB";
import { ClosePicture } from "../artwork/ClosePicture";

/**
 * Exported so that a container can centre the button by its size, as `PresentedNavigationBar`
 * does.
 */
export const CLOSE_BUTTON_SIZE = 44;

type Props = {
  onPress?: () => void;
  /** The top corner of the container in which it lies. */
  align?: "left" | "right";
  /** The white cross for dark ground. */
  transparent?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * `align` becomes the style key itself, so "left" gives `left: 8`. The caller's `style` follows it
 * and can move the button, for example with another `top`.
 */
export const CloseButton = ({ onPress, align = "right", transparent, color, style }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={strings.close}
    onPress={onPress}
    style={({ pressed }) => [styles.button, { [align]: 8 }, style, pressed && { opacity: 0.2 }]}
  >
    <ClosePicture isWhite={transparent} color={color} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    top: 0,
    width: CLOSE_BUTTON_SIZE,
    height: CLOSE_BUTTON_SIZE,
    alignItems: "center",
    justifyContent: "center",
  },
});
