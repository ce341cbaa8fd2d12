import { type PropsWithChildren, useEffect, useState } from "react";
import { Animated, Easing } from "react-native";
import { useKeyboardLift } from "./useKeyboardLift";

/** A bar at the foot of a page. It rides on the keyboard, and what lies above it gets smaller. */
export function KeyboardPlaceholder({ children }: PropsWithChildren) {
  const lift = useKeyboardLift();
  const [paddingBottom] = useState(() => new Animated.Value(lift));
  useEffect(() => {
    const animation = Animated.timing(paddingBottom, {
      toValue: lift,
      duration: 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [paddingBottom, lift]);
  return <Animated.View style={{ paddingBottom }}>{children}</Animated.View>;
}
