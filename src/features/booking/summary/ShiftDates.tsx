/*
 * Lists the dates of an order under each other, with day, hours, price and number of Pros. The
 * location's employment type picks the price label: W2RateLabel takes its rates from the store,
 * RateLabel gets its price from the map that the prices prop holds. Both are handed an ask
 * function of that same prop, so whatever they load also counts as told to the user when the order
 * is confirmed.
 */
import { StyleSheet, View } from "react-native";
import { type BookingSummary, getRecurrenceText } from "#/domain/booking/summary";
import { EMPLOYMENT_TYPE } from "#/domain/constants/shifts";
import type { Location } from "#/domain/records/organization";
import { formatTime, timezoneName } from "#/domain/time/format";
import { ShiftBreaksBreakdown } from "#/shared/shifts/W2Shift";
import { aboutW2Shift } from "#/state/business/shifts/prices";
import { useBusinessState } from "#/state/hooks";
import { RateLabel } from "./RateLabel";
import { RightText } from "./SummaryRow";
import type { usePrices } from "./usePrices";
import { W2RateLabel } from "./W2RateLabel";

type Props = {
  summary: BookingSummary;
  location: Location;
  prices: ReturnType<typeof usePrices>;
};

/** The dates of the order, each with its price. */
export function ShiftDates({ summary, location, prices }: Props) {
  // The start of a date is both its list key and its index into the prices, so two dates with the
  // same start would share one price.
  const { shiftDates, role, recurrence } = summary;
  const { id: locationId, timezone } = location;
  const isW2 = location.employmentType === EMPLOYMENT_TYPE.W2;
  // The breaks are shown once, below the list, and are those of the first date. With no dates,
  // first is undefined, the selector stops there and no breakdown appears.
  const [first] = shiftDates;
  const pricing = useBusinessState(
    ({ w2Pricing }) => first && w2Pricing[aboutW2Shift(locationId, { role, ...first })],
  );
  const breaks = pricing?.breaks ?? [];
  // Writes in the timezone of the location, so a phone elsewhere still shows the hours as they are
  // on site.
  const write = (time: string, format: string) => formatTime(time, timezone, { format });

  return (
    <View style={{ gap: 16 }}>
      {shiftDates.map(({ startsAt, endsAt, numShifts }) => (
        <View key={startsAt} style={styles.date}>
          <RightText>
            {recurrence ? getRecurrenceText(recurrence) : write(startsAt, "MMMM D, YYYY")}
          </RightText>
          <RightText>
            {`${write(startsAt, "hh:mm A")} - ${write(endsAt, "hh:mm A")} ${timezoneName(timezone, startsAt)}`.trim()}
          </RightText>
          {isW2 ? (
            <W2RateLabel
              locationId={locationId}
              shift={{ role, startsAt, endsAt }}
              ask={prices.askW2}
            />
          ) : (
            <RateLabel startTime={startsAt} price={prices.prices[startsAt]} ask={prices.ask} />
          )}
          <RightText>{`x${numShifts} Pros`}</RightText>
        </View>
      ))}
      {isW2 && breaks.length > 0 ? <ShiftBreaksBreakdown breaks={breaks} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ date: { gap: 4 } });
