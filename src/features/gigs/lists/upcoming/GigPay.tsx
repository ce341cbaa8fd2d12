/*
 * Shows the hourly rate of a gig and the estimated total, but only while one of four shift rules
 * holds. The rules are checked against the clock, so the rows can come and go without a change to
 * the gig. Both rows start from the same rate.
 */
import { StyleSheet, View } from "react-native";
import type { Shift } from "#/domain/records/shift";
import {
  canClockIn,
  canClockOut,
  canConfirm,
  confirmedWaittingForClockIn,
} from "#/domain/shifts/actions";
import { getTotal } from "#/domain/shifts/pay";
import { strings } from "#/strings/tableA";
import { MoneyLabel } from "#/ui/display/MoneyLabel";
import { useByClock } from "#/ui/hooks/useNow";
import { EarningsIcon, RateIcon } from "#/ui/icons/payments";
import { BodyText2 } from "#/ui/typography/Typography";

/** What the gig pays, from the day before it on. */
export function GigPay({ gig }: { gig: Shift }) {
  const isShown = useByClock(
    (now) =>
      canConfirm(gig, now) ||
      canClockIn(gig, now) ||
      confirmedWaittingForClockIn(gig, now) ||
      canClockOut(gig),
  );
  // The hook above has to run before this return, since React needs the same hooks in the same
  // order on each render.
  if (!isShown) return null;
  // Without an accepted rate, both the hourly label and the total are worked out from 0.
  const rate = gig.acceptedShiftOfferRate ?? 0;
  return (
    <View style={styles.pay}>
      <View style={styles.row}>
        <RateIcon />
        <BodyText2 style={styles.label}>{strings.rate}</BodyText2>
        <MoneyLabel isDark isSmall rate={rate} unit="/HR" />
      </View>
      <View style={styles.row}>
        <EarningsIcon />
        <BodyText2 style={styles.label}>{strings.estimated_earnings}</BodyText2>
        <BodyText2 bold>{getTotal(rate, gig)}</BodyText2>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pay: { gap: 4, paddingBottom: 12, paddingHorizontal: 20 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  label: { flex: 1 },
});
