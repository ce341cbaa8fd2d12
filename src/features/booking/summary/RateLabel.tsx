import { useState } from "react";
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { formatDollars } from "#/domain/money/dollars";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { readShiftPrice, type ShiftPrice } from "#/state/business/shifts/prices";
import { useAppDispatch } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";
import { BodyText2 } from "#/ui/typography/Typography";
import { usePricingKind } from "./usePricingKind";

const labels = {
  regular: "Regular rate:",
  onDemand: "* On-demand rate:",
  holiday: "** Hign demand day rate:",
};

type Props = {
  locationId: number;
  role: number;
  startTime: string;
  isRecurrence: boolean;
  onFinish: (price: ShiftPrice) => void;
};

/** What an hour costs on one date. The closer it comes, the more. */
export function RateLabel({ locationId, role, startTime, isRecurrence, onFinish }: Props) {
  const dispatch = useAppDispatch();
  const [price, setPrice] = useState<ShiftPrice>();
  const kindOf = usePricingKind();
  const load = useFreshRecord(async () => {
    const query = { role, startsAt: startTime, recurrence: isRecurrence || undefined };
    const result = await dispatch(BusinessActions.getShiftPrice(locationId, query));
    if (isSuccess(result)) {
      const fresh = readShiftPrice(result.response);
      setPrice(fresh);
      onFinish(fresh);
    }
    return result;
  }, startTime);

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
    <ActivityIndicator size="small" style={styles.spinner} />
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
