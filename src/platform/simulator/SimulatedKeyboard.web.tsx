/*
 * Draws a plain panel as high as the keyboard that `onKeyboard` reports, and beside it an almost
 * invisible sign, "keyboard moves", that is present while the height has changed but not yet
 * settled.
 */
import { useEffect, useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { device } from "../device/device";
import { hideKeyboard, onKeyboard } from "../inputs/keyboard";

/** A little longer than the bars that ride on it need. */
const MOVE_MS = 300;

/** Covers what a phone's keyboard would cover. Its only key hides it. */
export function SimulatedKeyboard() {
  const [height, setHeight] = useState(0);
  // The last height that stood for `MOVE_MS`, or null during a change. Both states begin at 0, so
  // there is no sign at first.
  const [settled, setSettled] = useState<number | null>(0);
  useEffect(() => onKeyboard(setHeight), []);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(height), MOVE_MS);
    return () => {
      clearTimeout(timer);
      // If the height goes from 0 to 300 and back within `MOVE_MS`, an old 0 would match at once.
      // Null keeps the sign until the new timer ends.
      setSettled(null);
    };
  }, [height]);
  // On Android the panel stands above the bottom inset.
  const bar = device.os === "android" ? device.insets.bottom : 0;
  return (
    <>
      {height ? (
        <View aria-hidden style={[styles.keyboard, { height, bottom: bar }]}>
          <Pressable onPress={hideKeyboard} style={styles.key}>
            <Text style={styles.arrow}>⌄</Text>
          </Pressable>
        </View>
      ) : null}
      {height === settled ? null : <View testID="keyboard moves" style={styles.sign} />}
    </>
  );
}

const styles = StyleSheet.create({
  keyboard: { position: "absolute", left: 0, right: 0, backgroundColor: "#CED2D9" },
  sign: { position: "absolute", width: 1, height: 1, pointerEvents: "none" },
  key: { alignSelf: "flex-end", paddingHorizontal: 16, paddingBottom: 8 },
  arrow: { fontSize: 24, color: "#37394D" },
});
