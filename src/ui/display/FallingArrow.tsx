/*
 * Drives an arrow's place and opacity from one animated number that runs from 0 to 2 in a loop,
 * from mount to unmount.
 */
import { useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { isLargeScreen } from "#/domain/constants/sizes";
import { device } from "#/platform/device/device";
import { useNativeDriver } from "#/platform/views/nativeDriver";
import { ReferralArrow } from "../icons/arrows";

const distance = isLargeScreen ? 15 : 25;

/** Waits, falls and fades, again and again, at the lower right of its parent. */
export function FallingArrow() {
  // Made once by the initializer, so that a new render keeps the number the loop is moving.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const moveTo = (toValue: number, delay = 0) =>
      Animated.timing(progress, { toValue, delay, duration: 500, useNativeDriver });
    // A round takes 1.6 seconds: 600 ms of waiting, 500 to fall (0 to 1) and 500 to fade (1 to 2).
    // The loop then starts again from 0.
    const loop = Animated.loop(Animated.sequence([moveTo(1, 600), moveTo(2)]));
    loop.start();
    return () => loop.stop();
  }, [progress]);
  const inputRange = [0, 1, 2];
  // From 1 to 2 the offset holds still, so the arrow fades where it has landed.
  const translateY = progress.interpolate({ inputRange, outputRange: [0, distance, distance] });
  const opacity = progress.interpolate({ inputRange, outputRange: [1, 1, 0] });
  return (
    <Animated.View style={[styles.arrow, { opacity, transform: [{ translateY }] }]}>
      <ReferralArrow />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  arrow: { position: "absolute", right: device.window.width / 16, bottom: 2 * distance },
});
