import { type PropsWithChildren, useEffect, useState } from "react";
import { Animated } from "react-native";
import { useNativeDriver } from "#/platform/views/nativeDriver";

type Props = PropsWithChildren<{
  visible: boolean;
  /** Room above it. */
  header?: number;
}>;

/** Fades in above a field once that is filled. Screen readers hear the name of the field instead. */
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
      style={{ minHeight: header + 20, paddingTop: header, opacity }}
    >
      {children}
    </Animated.View>
  );
}
