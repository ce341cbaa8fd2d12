import { Pressable, StyleSheet } from "react-native";
import { Circle, Path } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "#/ui/icons/Drawing";

export const BOOK_BUTTON = { width: 110, height: 134 };

/** Opens the form for a new shift. */
export const BookButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    role="button"
    accessibilityLabel="Book a shift"
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && { opacity: 0.6 }]}
  >
    <Drawing size={[BOOK_BUTTON.width, BOOK_BUTTON.height]}>
      <Circle cx={55} cy={70} r={35} fill={colors.chalkboard} opacity={0.15} />
      <Circle cx={55} cy={67} r={35} fill={colors.basil} />
      <Path d="M55 53v28M41 67h28" stroke={colors.white} strokeWidth={4} />
    </Drawing>
  </Pressable>
);

const styles = StyleSheet.create({ button: { ...BOOK_BUTTON, alignSelf: "flex-end" } });
