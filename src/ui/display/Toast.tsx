/*
 * Shows a text at full opacity on mount and fades it out over three seconds, once or at an
 * interval. A new `text` alone changes the words without starting the fade again, while a new
 * `repeatAfter` starts it afresh.
 */
import { useEffect, useState } from "react";
import { Animated, StyleSheet, Text } from "react-native";
import { colors } from "#/domain/constants/colors";
import { useNativeDriver } from "#/platform/views/nativeDriver";

type Props = {
  text: string;
  /** Shows it again after this many milliseconds, and so on. */
  repeatAfter?: number;
};

/** A line at the head of the screen that fades away. */
export function Toast({ text, repeatAfter }: Props) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fading = Animated.timing(opacity, { toValue: 0, duration: 3000, useNativeDriver });
    // Puts the opacity back to 1 before each run, as the last one left it at 0, or somewhere
    // between if it was cut short.
    function show() {
      opacity.setValue(1);
      fading.reset();
      fading.start();
    }
    show();
    // With 5000 the text fades for 3 seconds, is gone for 2 and then shows again. Without a number
    // there is no timer, and `clearInterval` accepts the undefined.
    const timer = repeatAfter === undefined ? undefined : setInterval(show, repeatAfter);
    return () => {
      clearInterval(timer);
      fading.stop();
    };
  }, [opacity, repeatAfter]);
  return (
    <Animated.View role="status" pointerEvents="none" style={[styles.toast, { opacity }]}>
      <Text style={styles.text}>{text}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: "absolute",
    top: 0,
    alignSelf: "center",
    padding: 10,
    borderRadius: 5,
    backgroundColor: colors.brandRed,
  },
  text: { fontFamily: "ProximaNova-Regular", color: colors.white },
});
