/*
 * Shows the estimated fee of a shift and the hourly rate behind it. W2 shifts are priced by rows
 * loaded into the store, others by a single rate on the shift itself. The fee is worked out on
 * each render from the shift, the clock and the loaded prices, and null stands for a fee that
 * can't be given or isn't due.
 */
import { StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { formatDollars } from "#/domain/money/dollars";
import type { Shift } from "#/domain/records/shift";
import { getShiftDuration } from "#/domain/shifts/duration";
import { getGrossCents } from "#/domain/shifts/pay";
import { hoursOfRow } from "#/domain/shifts/workRules";
import { at } from "#/domain/time/instant";
import { ShiftBreaksBreakdown, ShiftDisclaimer, ShiftRate } from "#/shared/shifts/W2Shift";
import { nothingToAsk } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { aboutW2Shift } from "#/state/business/shifts/prices";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { MoneyLabel } from "#/ui/display/MoneyLabel";
import { useLoad } from "#/ui/hooks/useLoad";
import { useByClock } from "#/ui/hooks/useNow";
import { BodyText2, Caption } from "#/ui/typography/Typography";
import { Section } from "./Section";

type Props = { gig: Shift; isW2: boolean };

/** What the shift costs. */
export function FeeAndRate({ gig, isW2 }: Props) {
  const dispatch = useAppDispatch();
  // The same key finds the prices in the store and tells useLoad what to load, so the two must not
  // drift apart.
  const about = aboutW2Shift(gig.locationId, gig);
  const pricing = useBusinessState(({ w2Pricing }) => w2Pricing[about]);
  // The hook runs for each shift, but without W2 it answers nothingToAsk and sends no request.
  useLoad(
    async () => (isW2 ? dispatch(BusinessActions.getW2Pricing(gig.locationId, gig)) : nothingToAsk),
    about,
  );
  const isOver = useByClock((now) => at(now) > at(gig.endsAt));
  // An accepted rate wins over the estimate, even an accepted rate of 0.
  const rate = gig.acceptedShiftFeeRate ?? gig.estimatedShiftFeeRate;

  // Null shows as N/A, while 0 is a real amount and goes to the label.
  function getFee(): number | null {
    // Nobody worked it.
    if (gig.status === "CANCELED" || (isOver && !gig.clockedInAt)) return null;
    // Rows of 2000 for 5 hours and 3000 for 2 hours add up to 16000. A row without a rate adds
    // nothing. Prices that aren't loaded give null, but an empty list of rows gives 0.
    if (isW2) {
      return (
        pricing?.bookingRates?.reduce((sum, row) => sum + (row.rate ?? 0) * hoursOfRow(row), 0) ??
        null
      );
    }
    // A Pro who came late costs less than planned.
    const worked = gig.clockedInAt ? { ...gig, shiftDurationHours: getShiftDuration(gig) } : gig;
    // The worked hours sit in a copy, so the shift from the store isn't changed. A rate of 0 gives
    // null here, just like a missing one.
    return rate ? getGrossCents(rate, worked) : null;
  }

  const fee = getFee();
  return (
    <Section>
      <View style={styles.row}>
        <Caption color={colors.chalkboard} style={{ flex: 1 }}>
          {"ESTIMATED FEE\n& HOURLY RATE"}
        </Caption>
        <View style={styles.prices}>
          {fee === null ? <BodyText2 bold>N/A</BodyText2> : <MoneyLabel rate={fee} />}
          {isW2 ? (
            <ShiftRate rates={pricing?.bookingRates ?? []} view="detail" />
          ) : (
            <RateView gig={gig} />
          )}
        </View>
      </View>
      {isW2 ? (
        <>
          <ShiftDisclaimer>{strings.shift_rate_disclaimer}</ShiftDisclaimer>
          <ShiftBreaksBreakdown breaks={gig.breaks ?? []} />
        </>
      ) : null}
    </Section>
  );
}

/**
 * The rate of a shift that isn't W2: a range while the price is open, otherwise hours times rate.
 */
function RateView({ gig }: { gig: Shift }) {
  const { acceptedShiftFeeRate: accepted, estimatedShiftFeeRate: estimated, ondemandMin } = gig;
  const rate = accepted ?? estimated;
  if (!rate) return <BodyText2 bold>N/A</BodyText2>;
  const perHour = (cents: number) => `${formatDollars(cents)}/HR`;
  // With a minimum of 2500, an estimate of 3000 and nothing accepted, both ends are shown. Once
  // 2800 is accepted, or if the minimum equals the estimate, a single rate remains, and 7.5 hours
  // are written as 7.50.
  const isRange = !accepted && ondemandMin && ondemandMin !== estimated;
  return (
    <Text style={styles.rate}>
      {isRange
        ? `${perHour(ondemandMin)} - ${perHour(rate)}`
        : `${getShiftDuration(gig).toFixed(2)} HRS x ${perHour(rate)}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: 10 },
  prices: { alignItems: "flex-end", flexShrink: 1 },
  rate: { fontFamily: "ProximaNova-Semibold", fontSize: 12, color: colors.steel },
});
