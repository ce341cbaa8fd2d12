import type { PropsWithChildren } from "react";
import { Pressable, StyleSheet, View } from "react-native";

type Props = PropsWithChildren<{
  /** Its distance from the top of the field. */
  top: number;
  /** What a press does. Without it the icon is only a picture, and the field takes the press. */
  name?: string;
  onPress?: () => void;
}>;

/** Stands at the right end of a form field. */
export function FieldIcon({ top, name, onPress, children }: Props) {
  const style = [styles.icon, { top }];
  if (name === undefined) {
    return (
      <View pointerEvents="none" style={style}>
        {children}
      </View>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      hitSlop={12}
      onPress={onPress}
      style={style}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  icon: {
    position: "absolute",
    right: 0,
    width: 20,
    height: 20,
    alignItems: "center",
    justifyContent: "center",
  },
});
