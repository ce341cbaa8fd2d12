import { type PropsWithChildren, useEffect } from "react";
import { Keyboard, StyleSheet, View } from "react-native";

type Props = PropsWithChildren<{ isInert: boolean }>;

/** Fills its parent. While inert, its content takes no presses, has no focus and isn't read aloud. */
export function Inert({ isInert, children }: Props) {
  useEffect(() => {
    if (isInert) Keyboard.dismiss();
  }, [isInert]);
  return (
    <View
      // Android would put all that lies in it in anew whenever this changes.
      collapsable={false}
      style={StyleSheet.absoluteFill}
      pointerEvents={isInert ? "none" : "box-none"}
      accessibilityElementsHidden={isInert}
      importantForAccessibility={isInert ? "no-hide-descendants" : "auto"}
    >
      {children}
    </View>
  );
}
