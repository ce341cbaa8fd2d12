/*
 * Shows an amount of cents as three texts in a row, the dollar sign, the figures and the unit,
 * each with its own font size but all in one color.
 */
import { StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { formatDollars } from "#/domain/money/dollars";

/** The figures are large already, and share their line with other texts. */
const MAX_GROWTH = 1.3;

type Props = {
  /** In cents. */
  rate: number;
  /** After the amount, like "/HR". */
  unit?: string;
  /**
   * `isGrey` wins when both are set. With neither the label is basil.
   */
  isDark?: boolean;
  isGrey?: boolean;
  /**
   * Takes the figures from 28 to 20. The sign and the unit keep their size.
   */
  isSmall?: boolean;
  /** For the unit. */
  isBebasNeueRegularFont?: boolean;
  /**
   * Leaves out the cents. The unit, if given, still shows.
   */
  dollarAmountOnly?: boolean;
};

/**
 * `formatDollars` is told to omit its dollar sign because the sign is a text of its own here. That
 * is also why a minus comes after it: -123450 reads "$-1,234.50".
 */
export function MoneyLabel({
  rate,
  unit = "",
  isDark,
  isGrey,
  isSmall,
  isBebasNeueRegularFont,
  dollarAmountOnly,
}: Props) {
  const color = {
    color: (isGrey && colors.steel) || (isDark && colors.chalkboard) || colors.basil,
  };
  return (
    <View style={styles.row}>
      <Text maxFontSizeMultiplier={MAX_GROWTH} style={[styles.sign, color]}>
        $
      </Text>
      <Text
        maxFontSizeMultiplier={MAX_GROWTH}
        style={[styles.amount, isSmall && { fontSize: 20 }, color]}
      >
        {formatDollars(rate, { omitDollarSign: true, omitCents: dollarAmountOnly })}
      </Text>
      <Text
        maxFontSizeMultiplier={MAX_GROWTH}
        style={[styles.unit, isBebasNeueRegularFont && { fontFamily: "BebasNeueRegular" }, color]}
      >
        {unit}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start" },
  sign: { marginRight: 1, fontFamily: "BebasNeueBold", fontSize: 14 },
  amount: { fontFamily: "BebasNeueRegular", fontSize: 28 },
  unit: { marginLeft: 2, fontFamily: "ProximaNova-Semibold", fontSize: 10 },
});
