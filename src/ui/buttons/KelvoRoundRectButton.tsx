/*
 * Draws a button as a white box inside a porcelain frame, with an optional icon beside the text.
 * When disabled, it ignores presses, turns icon and text grey, and fills the box with the frame's
 * own colour, so that only the thin border still sets the two apart.
 */
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { colors } from "#/domain/constants/colors";
import { RoundRectIcons } from "../icons/keyed/RoundRectIcons";

type Props = {
  text: string;
  keyword?: keyof typeof RoundRectIcons;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

const DISABLED = "#9B9B9B";

/** A framed button with an icon, below what it adds to. */
export function KelvoRoundRectButton({ text, keyword, onPress, disabled = false, style }: Props) {
  // Without a `keyword` there is no icon, and the text stands alone in the centre.
  const Icon = keyword && RoundRectIcons[keyword];
  // One colour for icon and text, so that they change together.
  const color = disabled ? DISABLED : colors.basil;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.frame, style, pressed && { opacity: 0.2 }]}
    >
      <View style={[styles.box, disabled && { backgroundColor: colors.porcelain }]}>
        {Icon ? (
          <View style={{ flexShrink: 0 }}>
            <Icon color={color} />
          </View>
        ) : null}
        <Text style={[styles.text, { color }]}>{text}</Text>
      </View>
    </Pressable>
  );
}

/**
 * The frame's padding of 3 is what shows as a ring around the box. At the minimum height of 44
 * this leaves 38 for the box, which fills the frame through `flex: 1`.
 */
const styles = StyleSheet.create({
  frame: {
    minHeight: 44,
    marginHorizontal: 20,
    padding: 3,
    borderRadius: 6,
    backgroundColor: colors.porcelain,
  },
  box: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    padding: 8,
    borderWidth: 1,
    borderColor: colors.gainsboro,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  // A long one breaks into lines, beside an icon that keeps its size.
  text: { flexShrink: 1, fontFamily: "ProximaNova-Bold", fontSize: 12, textAlign: "center" },
});
