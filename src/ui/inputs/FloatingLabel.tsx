import { type PropsWithChildren, useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { useNativeDriver } from "#/platform/views/nativeDriver";

type Props = PropsWithChildren<{
  visible: boolean;
  /** Its distance from the top. */
  header?: number;
}>;

/** Fades in above a field that is filled. Screen readers hear the name of the field instead. */
export function FloatingLabel({ visible, header = 0, children }: Props) {
  const target = visible ? 1 : 0;
  const [opacity] = useState(() => new Animated.Value(target));
  useEffect(() => {
    const animation = Animated.timing(opacity, { toValue: target, duration: 230, useNativeDriver });
    animation.start();
    return () => animation.stop();
  }, [opacity, target]);
  return (
    <Animated.View
      aria-hidden
      pointerEvents="none"
      style={[styles.label, { paddingTop: header, opacity }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ label: { position: "absolute", top: 0, left: 0 } });
