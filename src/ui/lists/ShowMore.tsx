/*
 * Draws a centred button that says how many more rows there are. It keeps no state: the parent
 * counts the rows, reveals them on a press and decides whether the button is there at all.
 */
import { Pressable, StyleSheet, Text } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableA";
import { SmallArrowIcon } from "../icons/arrows";

type Props = {
  /**
   * Chooses the unit: 1 takes the singular, while 0 and 2 take the plural.
   */
  count: number;
  singularUnit: string;
  pluralUnit: string;
  onPress: () => void;
};

/** Reveals the rows that a list keeps back. */
export const ShowMore = ({ count, singularUnit, pluralUnit, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.bar, pressed && { opacity: 0.2 }]}
  >
    <Text style={styles.text}>
      {strings.show_more(count, count === 1 ? singularUnit : pluralUnit)}
    </Text>
    <SmallArrowIcon />
  </Pressable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 50,
  },
  text: { fontFamily: "ProximaNova-Bold", fontSize: 12, color: colors.basil },
});
