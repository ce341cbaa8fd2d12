/*
 * Shows the hourly rate for one start time or, as long as there is none, a spinner or an N/A with
 * a way to ask again. The answer to ask isn't read here: the rate arrives through the price prop,
 * which the owner supplies. What the loading hook returns serves only the case without a rate.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { formatDollars } from "#/domain/money/dollars";
import type { ApiResult } from "#/state/api/call";
import type { ShiftPrice } from "#/state/business/shifts/prices";
import { strings } from "#/strings/tableB";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";
import { BodyText2 } from "#/ui/typography/Typography";
import { usePricingKind } from "./usePricingKind";

/**
 * The keys have to match the kinds that the function from usePricingKind returns.
 */
const labels = {
  regular: "Regular rate:",
  onDemand: "* On-demand rate:",
  holiday: "** Hign demand day rate:",
};

type Props = {
  startTime: string;
  price: ShiftPrice | undefined;
  ask: (startTime: string) => Promise<ApiResult>;
};

/** What an hour costs on one date. The closer it comes, the more. */
export function RateLabel({ startTime, price, ask }: Props) {
  const kindOf = usePricingKind();
  const load = useFreshRecord(() => ask(startTime), startTime);

  // A price can exist without a rate, hence the test for null. A rate of 0 passes it and is shown
  // as an amount. A rate that is already known also stays in sight while it is being asked for
  // again.
  if (!price || price.bookingRate === null) return <NoPrice {...load} />;
  return (
    <BodyText2 dark style={styles.line}>
      {`${labels[kindOf(price.type)]} `}
      <Text style={styles.rate}>{formatDollars(price.bookingRate)}</Text>
      <Text style={styles.unit}>/HR</Text>
    </BodyText2>
  );
}

/** Nobody may take a missing price for a free shift. */
export const NoPrice = ({ isLoading, reload }: { isLoading: boolean; reload: () => void }) =>
  isLoading ? (
    <ActivityIndicator size="small" color={colors.steel} style={styles.spinner} />
  ) : (
    <View style={styles.missing}>
      <BodyText2 dark>N/A</BodyText2>
      <Pressable accessibilityRole="button" hitSlop={10} onPress={reload}>
        <Text style={styles.again}>{strings.try_again}</Text>
      </Pressable>
    </View>
  );

const semibold = { fontFamily: "ProximaNova-Semibold", color: colors.basil };

const styles = StyleSheet.create({
  spinner: { alignSelf: "flex-end" },
  line: { textAlign: "right" },
  rate: semibold,
  unit: { ...semibold, fontSize: 10 },
  missing: { flexDirection: "row", justifyContent: "flex-end", gap: 12 },
  again: { ...semibold, fontSize: 12 },
});
