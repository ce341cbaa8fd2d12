/*
 * Repeats one short grey bar along a line, as often as the measured width of that line calls for.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

const LENGTH = 10;
const GAP = 7.5;

/** The dashed line between the sections of a modal. */
export function KelvoModalDash() {
  // Zero until the first layout, so the first render draws no dashes.
  const [width, setWidth] = useState(0);
  // Rounded up so that no gap stays at the end: a width of 320 gives 320 / 17.5 = 18.3, so 19
  // dashes, and the line cuts off the rest.
  const count = Math.ceil(width / (LENGTH + GAP));
  return (
    <View style={styles.line} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {Array.from({ length: count }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: all dashes are alike.
        <View key={index} style={styles.dash} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: "row",
    alignSelf: "stretch",
    height: 1,
    overflow: "hidden",
  },
  dash: { width: LENGTH, height: 0.75, marginRight: GAP, backgroundColor: "rgb(214, 214, 214)" },
});
