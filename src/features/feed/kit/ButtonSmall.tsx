/*
 * Draws a small button in one of three looks, with a spinner in place of its title while it is
 * loading. The look supplies the colours, and a shared style supplies the shape and the default
 * background.
 */
import { ActivityIndicator, Pressable, StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { Caption } from "#/ui/typography/Typography";

const { basil, chalkboard, salt, smoke } = colors;

/**
 * Only the contained look sets a background; the others keep the one in the shared box style. An
 * undefined spinner colour leaves the choice to the platform.
 */
const types = {
  contained: { box: { borderColor: basil, backgroundColor: basil }, label: salt, spinner: salt },
  outlined: { box: { borderColor: basil }, label: basil, spinner: undefined },
  outlinedDark: { box: { borderColor: smoke }, label: chalkboard, spinner: undefined },
};

type Props = {
  title: string;
  onPress: () => void;
  type?: keyof typeof types;
  /** As wide as its title without it. */
  width?: number;
  /**
   * Blocks presses as well, so callers needn't guard against a second one. The accessibility label
   * keeps the title while only the spinner is visible.
   */
  isLoading?: boolean;
  /** It looks the same, but ignores presses. */
  isDisabled?: boolean;
};

export function ButtonSmall({
  title,
  onPress,
  type = "contained",
  width,
  isLoading = false,
  isDisabled = false,
}: Props) {
  const { box, label, spinner } = types[type];
  // At the minimum height of 27, the 8 points above and below make an area of 43 that takes
  // presses. The look comes after the shared box in the style list, so its background wins.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-busy={isLoading}
      disabled={isDisabled || isLoading}
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={onPress}
      style={({ pressed }) => [styles.box, box, { width }, pressed && { opacity: 0.2 }]}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={spinner} />
      ) : (
        <Caption color={label} style={styles.title}>
          {title}
        </Caption>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: "flex-start",
    alignItems: "center",
    justifyContent: "center",
    minHeight: 27,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 3,
    backgroundColor: salt,
  },
  title: { letterSpacing: 0.55, textAlign: "center" },
});
