/*
 * Draws a round plus button inside a box of fixed size. That size is exported because the calendar
 * scene subtracts its height from that of the banners. Touches beside the button pass through the
 * box.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Circle, Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "#/ui/icons/Drawing";

/** With the room around the circle, which lets touches through. */
export const BOOK_BUTTON = { width: 110, height: 134 };

/**
 * The drawing is 3 higher than the circle, as the shadow hangs 3 lower. The plus is drawn around
 * 35, 35 in fixed numbers, so it must be redrawn if this changes.
 */
const RADIUS = 35;
/**
 * The middle of BOOK_BUTTON, 110 / 2 and 134 / 2, which puts the button at left 20 and top 32.
 */
const CENTER = { x: 55, y: 67 };

/** Opens the form for a new shift. */
export const BookButton = ({ onPress }: { onPress: () => void }) => (
  <View pointerEvents="box-none" style={styles.room}>
    <Pressable
      role="button"
      accessibilityLabel="Book a shift"
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && { opacity: 0.6 }]}
    >
      <Drawing size={[2 * RADIUS, 2 * RADIUS + 3]}>
        <Circle cx={RADIUS} cy={RADIUS + 3} r={RADIUS} fill={colors.chalkboard} opacity={0.15} />
        <Circle cx={RADIUS} cy={RADIUS} r={RADIUS} fill={colors.basil} />
        <Path d="M35 21v28M21 35h28" stroke={colors.white} strokeWidth={4} />
      </Drawing>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  room: { ...BOOK_BUTTON, alignSelf: "flex-end" },
  button: {
    position: "absolute",
    top: CENTER.y - RADIUS,
    left: CENTER.x - RADIUS,
    width: 2 * RADIUS,
    height: 2 * RADIUS,
    borderRadius: RADIUS,
  },
});
