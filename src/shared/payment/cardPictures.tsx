/*
 * Draws small coloured badges for card brands, banks and ACH. `iconForCard` picks a text and a
 * colour, and both exported functions draw through `Picture`, so the badges share one size.
 */
import { StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";

/** The short name and the colour of each brand. */
const brands: Record<string, [text: string, color: string]> = {
  MasterCard: ["MC", "#C8500A"],
  Visa: ["VISA", "#24418F"],
  Discover: ["DISC", "#4A4A4A"],
  JCB: ["JCB", "#0F7A4F"],
  "Diners Club": ["DC", "#2F6E91"],
  "American Express": ["AMEX", "#1F7FA8"],
};

/**
 * Font scaling is off because the box is fixed at 32 by 20 and larger text would outgrow it.
 */
const Picture = ({ text, color }: { text: string; color: string }) => (
  <View aria-hidden style={[styles.picture, { backgroundColor: color }]}>
    <Text allowFontScaling={false} style={styles.text}>
      {text}
    </Text>
  </View>
);

/** Of this brand, or of a bank. Other brands have no picture. */
export function iconForCard(brand: string | null | undefined, isBank = false) {
  // `isBank` wins over the brand. An unlisted brand falls back to an empty array, which leaves
  // both parts undefined. Keys match exactly: "Visa" is found, "visa" is not.
  const [text, color] = isBank ? ["BANK", colors.steel] : (brands[brand ?? ""] ?? []);
  return text && color ? <Picture text={text} color={color} /> : null;
}

export const iconForACH = () => <Picture text="ACH" color={colors.basil} />;

const styles = StyleSheet.create({
  picture: {
    width: 32,
    height: 20,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 3,
  },
  text: { fontFamily: "ProximaNova-Semibold", fontSize: 10, color: colors.white },
});
