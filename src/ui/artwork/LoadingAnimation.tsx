/*
 * Draws a tray that stands still and, over it, a cover that one looping value lifts and lowers.
 * Both come from the same view box of 100 by 100, so they fit together at any `size`.
 */
import { Animated, StyleSheet, View } from "react-native";
import { Circle } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "../icons/Drawing";
import { useLoop } from "./useLoop";

/** While a whole screen loads: a waiter lifts the cover, again and again. */
export function LoadingAnimation({ size }: { size: number }) {
  const progress = useLoop(1600);
  // Up until 0.3, held until 0.6, then down: with a size of 80 the cover rises by 10. It begins
  // and ends at 0, so the loop's jump from 1 back to 0 can't be seen.
  const translateY = progress.interpolate({
    inputRange: [0, 0.3, 0.6, 1],
    outputRange: [0, -size / 8, -size / 8, 0],
  });
  const drawing = {
    size: [size, size] as [number, number],
    viewBox: "0 0 100 100",
    stroke: colors.basil,
    strokeWidth: 3,
  };
  return (
    <View accessibilityRole="progressbar" style={{ width: size, height: size }}>
      <Drawing {...drawing} d="M20 76H80L76 82H24zM40 68a10 6 0 0 1 20 0" />
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateY }] }]}>
        <Drawing
          {...drawing}
          fill={colors.white}
          d="M26 70a24 24 0 0 1 48 0zM34 62a16 16 0 0 1 9-9"
        >
          <Circle cx={50} cy={42} r={3.5} />
        </Drawing>
      </Animated.View>
    </View>
  );
}
