/*
 * Draws a framed label that takes no more width than it needs, up to that of its container, where
 * a long title wraps. The `hitSlop` lets presses count up to 8 points outside the frame.
 */
import { Pressable, StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { Caption } from "../typography/Typography";

type Props = { title: string; onPress?: () => void };

/** As small as its label. */
export const ButtonStout = ({ title, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={8}
    onPress={onPress}
    style={({ pressed }) => [styles.box, pressed && { opacity: 0.2 }]}
  >
    <Caption>{title}</Caption>
  </Pressable>
);

const styles = StyleSheet.create({
  box: {
    alignSelf: "flex-start",
    maxWidth: "100%",
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.basil,
  },
});
