/*
 * Draws a fixed dot and behind it a ring that grows and fades with one looping value, which rests
 * while the screen isn't focused.
 */
import { useIsFocused } from "@react-navigation/native";
import { Animated, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { useLoop } from "./useLoop";

/** Draws the eye to news: a red dot that sends out a ring, while somebody can see it. */
export function RedPulse({ isInSight = true }) {
  // The hook has to stand first: after a false `isInSight` the `&&` would skip it, and the order
  // of hooks would change between renders.
  const progress = useLoop(1400, useIsFocused() && isInSight);
  // At 0.4 the ring of 20 is 8 wide, as wide as the dot that covers it.
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.4, 1] });
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0.6, 0] });
  return (
    <View style={styles.box}>
      <Animated.View style={[styles.ring, { opacity, transform: [{ scale }] }]} />
      <View style={styles.dot} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 20, height: 20, alignItems: "center", justifyContent: "center" },
  ring: {
    position: "absolute",
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: colors.pomodoro,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.pomodoro },
});
