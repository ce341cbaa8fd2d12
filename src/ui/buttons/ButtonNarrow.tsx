/*
 * Draws a small button that is as wide as its title and sits at the start of its container. The
 * outer view takes the caller's `style`, while the inner `Pressable` has the look of the type, so
 * margins or flex from outside place the button without stretching its frame.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { colors } from "#/domain/constants/colors";
import { Caption } from "../typography/Typography";

/**
 * The "disabled" entry is a look and no more: presses stop through `isDisabled`. "outlined-gray"
 * has no ground of its own, so whatever lies behind the button shows through.
 */
const types = {
  contained: { box: { backgroundColor: colors.basil }, label: colors.salt },
  outlined: {
    box: { backgroundColor: colors.salt, borderWidth: 1, borderColor: colors.basil },
    label: colors.basil,
  },
  "outlined-gray": { box: { borderWidth: 1, borderColor: colors.smoke }, label: colors.basil },
  disabled: { box: { backgroundColor: colors.smoke }, label: colors.salt },
};

export type NarrowButtonType = keyof typeof types;

type Props = {
  title: string;
  onPress: () => void;
  type?: NarrowButtonType;
  /** Ignores presses. The look is that of the type. */
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function ButtonNarrow({ title, onPress, type = "contained", isDisabled, style }: Props) {
  // Box and label colour come from the same entry, so a new type needs both.
  const { box, label } = types[type];
  return (
    <View style={style}>
      <Pressable
        accessibilityRole="button"
        disabled={isDisabled}
        onPress={onPress}
        style={({ pressed }) => [styles.button, box, pressed && { opacity: 0.2 }]}
      >
        <Caption color={label} style={styles.label}>
          {title}
        </Caption>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: "flex-start",
    minHeight: 35,
    alignItems: "center",
    justifyContent: "center",
    paddingVertical: 4,
    paddingHorizontal: 15,
    borderRadius: 3,
  },
  label: { letterSpacing: 0.55, textAlign: "center" },
});
