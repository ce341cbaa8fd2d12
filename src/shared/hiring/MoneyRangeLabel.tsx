/*
 * Shows a position's lowest and highest pay as a range, in dollars, or in thousands of dollars
 * when the pay is yearly.
 */
import { StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Position } from "#/domain/records/hiring";

type Props = Pick<
  Position,
  "compensationTimeFrame" | "compensationAmountMin" | "compensationAmountMax"
>;

/** "$18-$22.5", or "$45K-$60K" a year. */
export function MoneyRangeLabel({
  compensationTimeFrame,
  compensationAmountMin,
  compensationAmountMax,
}: Props) {
  const isYearly = compensationTimeFrame === "yearly";
  // Amounts are in cents. An hourly 2250 becomes 22.5, and a yearly 4500000 is divided by 100000
  // and becomes 45, followed by K.
  const renderAmount = (cents = 0) => (
    <>
      <Text style={styles.sign}>$</Text>
      <Text style={styles.amount}>{cents / (isYearly ? 100_000 : 100)}</Text>
      {isYearly ? <Text style={styles.sign}>K</Text> : null}
    </>
  );
  // The default of renderAmount covers only undefined, so null is turned into 0 here.
  return (
    <View style={styles.row}>
      {renderAmount(compensationAmountMin ?? 0)}
      <Text style={styles.dash}>-</Text>
      {renderAmount(compensationAmountMax ?? 0)}
    </View>
  );
}

/**
 * Signs and amounts differ in size, so they are aligned on their baseline.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "baseline", justifyContent: "flex-end" },
  sign: { fontFamily: "BebasNeueBold", fontSize: 14, color: colors.basil },
  amount: { fontFamily: "BebasNeueRegular", fontSize: 28, color: colors.basil },
  dash: {
    marginHorizontal: 2,
    fontFamily: "BebasNeueRegular",
    fontSize: 24,
    color: colors.basil,
  },
});
