import { type PropsWithChildren, useEffect, useState } from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";
import { ACTION_BUTTON_HEIGHT } from "#/domain/constants/sizes";
import { device } from "#/platform/device";
import { useSharedState } from "#/state/hooks";

/** A bar at the foot of a page. It rides on the keyboard. */
export const KeyboardPlaceholder =
  device.os === "android" ? (props: PropsWithChildren) => <View {...props} /> : Riding;

function Riding({ children }: PropsWithChildren) {
  const keyboardHeight = useSharedState(({ util }) => util.keyboardHeight);
  const height = ACTION_BUTTON_HEIGHT + Math.max(keyboardHeight, device.insets.bottom);
  const [animated] = useState(() => new Animated.Value(height));
  useEffect(() => {
    const animation = Animated.timing(animated, {
      toValue: height,
      duration: 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [animated, height]);
  return <Animated.View style={[styles.foot, { height: animated }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  foot: { position: "absolute", left: 0, right: 0, bottom: 0 },
});
