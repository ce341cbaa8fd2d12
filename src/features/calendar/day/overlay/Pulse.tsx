import { useEffect, useState } from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";
import { useNativeDriver } from "#/platform/views/nativeDriver";

type Props = {
  color?: string;
  numPulses?: number;
  /** Of the largest circle. */
  diameter?: number;
  /** How long a circle grows by 2 points, in milliseconds. */
  speed?: number;
  /** Between the starts of two circles, in milliseconds. */
  duration?: number;
};

/** Circles that spread and fade, one after the other. */
export function Pulse({
  color = "blue",
  numPulses = 3,
  diameter = 400,
  speed = 10,
  duration = 1000,
}: Props) {
  const [pulses] = useState(() => Array.from({ length: numPulses }, () => new Animated.Value(0)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first properties count.
  useEffect(() => {
    const animations = pulses.map((pulse) =>
      Animated.loop(
        Animated.timing(pulse, {
          toValue: 1,
          duration: (diameter / 2) * speed,
          easing: Easing.linear,
          useNativeDriver,
        }),
      ),
    );
    const timers = animations.map((one, k) => setTimeout(() => one.start(), k * duration));
    return () => {
      timers.forEach(clearTimeout);
      for (const one of animations) one.stop();
    };
  }, []);

  const box = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  return (
    <View pointerEvents="none" style={{ width: diameter, height: diameter }}>
      {pulses.map((pulse, k) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change places.
          key={k}
          style={[
            StyleSheet.absoluteFill,
            box,
            {
              backgroundColor: color,
              opacity: pulse.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0.5, 0.5, 0] }),
              transform: [{ scale: pulse }],
            },
          ]}
        />
      ))}
    </View>
  );
}
