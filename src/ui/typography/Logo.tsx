/*
 * Stacks a line drawing over the word, sizes both from `size`, and presents them to screen readers
 * as a single labelled image.
 */
import { StyleSheet, Text, View } from "react-native";
import { Circle } from "react-native-svg";
import { Drawing } from "../icons/Drawing";

/** The name of the house under a covered dish. `size` is the height of its letters. */
export function Logo({ color, size = 44 }: { color: string; size?: number }) {
  // The drawing keeps the 44 to 28 ratio of its view box: size 44 gives 48.4 by 30.8. Font scaling
  // is off because the drawing does not follow the phone's text size, and the letters would
  // outgrow it.
  return (
    <View style={styles.logo} role="img" aria-label="Kelvo">
      <Drawing
        size={[size * 1.1, size * 0.7]}
        viewBox="0 0 44 28"
        d="M7 21a15 15 0 0 1 30 0zM2 26H42M13 17a9 9 0 0 1 5-5"
        stroke={color}
        strokeWidth={2.5}
      >
        <Circle cx={22} cy={3} r={1.75} fill={color} />
      </Drawing>
      <Text allowFontScaling={false} style={[styles.name, { fontSize: size, color }]}>
        Kelvo
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { alignItems: "center" },
  name: { fontFamily: "ProximaNova-Bold", letterSpacing: -1 },
});
