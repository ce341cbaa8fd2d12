import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Palette } from "../typography/Palette";
import { Caption } from "../typography/Typography";

const types = {
  contained: { box: { backgroundColor: Palette.Basil }, label: Palette.Salt },
  outlined: {
    box: { backgroundColor: Palette.Salt, borderWidth: 1, borderColor: Palette.Basil },
    label: Palette.Basil,
  },
  "outlined-gray": { box: { borderWidth: 1, borderColor: Palette.Smoke }, label: Palette.Basil },
  disabled: { box: { backgroundColor: Palette.Smoke }, label: Palette.Salt },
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
