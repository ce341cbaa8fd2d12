import { useEffect, useState } from "react";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { useScreen } from "#/navigation/useScreen";
import { notify } from "#/state/business/shifts/orders";
import type { ShiftPrice } from "#/state/business/shifts/prices";
import { usePricingKind } from "./usePricingKind";

/** What came in of the prices of this order. */
export function usePrices() {
  const { summary, location, tempShiftId } = useScreen("ShiftSummary").params;
  const [prices, setPrices] = useState<Record<string, ShiftPrice>>({});
  const kindOf = usePricingKind();
  const kinds = Object.values(prices).map(({ type }) => kindOf(type));
  const isComplete = summary.shiftDates.every(({ startsAt }) => startsAt in prices);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, with the last price.
  useEffect(() => {
    const [first] = summary.shiftDates;
    if (!isComplete || !first) return;
    bookAnalytics.shiftSummaryScreen({
      shiftDatesStartsAt: first.startsAt,
      shiftDatesEndsAt: first.endsAt,
      shiftDatesNumShifts: first.numShifts,
      role: summary.role,
      locationId: location.id,
      options: notify,
      tempShiftId,
      bookingFee: prices[first.startsAt]?.bookingFee ?? 0,
      bookingRate: prices[first.startsAt]?.bookingRate ?? 0,
      isRecurring: summary.recurrence !== undefined,
    });
  }, [isComplete]);

  return {
    add: (startsAt: string, price: ShiftPrice) =>
      setPrices((known) => ({ ...known, [startsAt]: price })),
    hasOnDemand: kinds.includes("onDemand"),
    hasHoliday: kinds.includes("holiday"),
  };
}
