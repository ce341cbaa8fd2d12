import { Pressable, StyleSheet, Text } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";

type Props = {
  text?: string;
  /** What it edits, for screen readers. */
  name?: string;
  onPress?: () => void;
};

/** A word that can be pressed, with room for a finger around it. */
export const EditComponent = ({ text = strings.edit, name = text, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={name}
    hitSlop={{ top: 15, bottom: 15, left: 20, right: 20 }}
    onPress={onPress}
    style={({ pressed }) => pressed && { opacity: 0.2 }}
  >
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  text: { fontFamily: "ProximaNova-Bold", fontSize: 12, color: colors.basil },
});
