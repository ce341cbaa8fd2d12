/*
 * Draws a caption that can be pressed, with an arrow after it on request; it has no loading or
 * disabled state, so callers such as MyGroups swap it for a spinner themselves.
 */
import { Pressable, StyleSheet } from "react-native";
import { SmallArrowIcon } from "#/ui/icons/arrows";
import { Caption } from "#/ui/typography/Typography";

type Props = {
  title: string;
  onPress: () => void;
  /**
   * Only "secondary" changes the look; "primary" and no type at all give the same caption.
   */
  type?: "primary" | "secondary";
  shouldShowDownArrow?: boolean;
};

/** A button that is only a text. */
export const ButtonText = ({ title, onPress, type, shouldShowDownArrow }: Props) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={8}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && { opacity: 0.2 }]}
  >
    <Caption style={type === "secondary" && styles.secondary}>{title}</Caption>
    {shouldShowDownArrow ? <SmallArrowIcon /> : null}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 5,
    minHeight: 27,
    paddingHorizontal: 20,
  },
  secondary: { letterSpacing: 0.35, color: "#C4C4C4" },
});
