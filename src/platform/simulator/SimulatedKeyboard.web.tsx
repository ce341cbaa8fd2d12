import { useEffect, useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { device } from "../device/device";
import { hideKeyboard, onKeyboard } from "../inputs/keyboard";

/** Covers what a phone's keyboard would cover. Its only key hides it. */
export function SimulatedKeyboard() {
  const [height, setHeight] = useState(0);
  useEffect(() => onKeyboard(setHeight), []);
  if (!height) return null;
  const bar = device.os === "android" ? device.insets.bottom : 0;
  return (
    <View aria-hidden style={[styles.keyboard, { height, bottom: bar }]}>
      <Pressable onPress={hideKeyboard} style={styles.key}>
        <Text style={styles.arrow}>⌄</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  keyboard: { position: "absolute", left: 0, right: 0, backgroundColor: "#CED2D9" },
  key: { alignSelf: "flex-end", paddingHorizontal: 16, paddingBottom: 8 },
  arrow: { fontSize: 24, color: "#37394D" },
});
