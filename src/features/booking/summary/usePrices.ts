import { useEffect, useState } from "react";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { EMPLOYMENT_TYPE } from "#/domain/constants/shifts";
import type { Shift } from "#/domain/records/shift";
import { useScreen } from "#/navigation/useScreen";
import { isSuccess } from "#/state/api/call";
import { isCutOff } from "#/state/api/exchange";
import { askTwice } from "#/state/askAside";
import { BusinessActions } from "#/state/business/actions";
import { notify } from "#/state/business/shifts/orders";
import { aboutW2Shift, readShiftPrice, type ShiftPrice } from "#/state/business/shifts/prices";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { usePricingKind } from "./usePricingKind";

/** What came in of the prices of this order. The store has those for employees. */
export function usePrices() {
  const { summary, location, tempShiftId } = useScreen("ShiftSummary").params;
  const { role } = summary;
  const dispatch = useAppDispatch();
  const [prices, setPrices] = useState<Record<string, ShiftPrice>>({});
  const w2Prices = useBusinessState(({ w2Pricing }) => w2Pricing);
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

  async function ask(startsAt: string) {
    const query = { role, startsAt, recurrence: summary.recurrence && (true as const) };
    const result = await dispatch(BusinessActions.getShiftPrice(location.id, query));
    if (!isSuccess(result)) return result;
    const price = readShiftPrice(result.response);
    setPrices((known) => ({ ...known, [startsAt]: price }));
    return { ...result, response: price.bookingRate };
  }

  async function askW2(shift: Pick<Shift, "role" | "startsAt" | "endsAt">) {
    const result = await dispatch(BusinessActions.getW2Pricing(location.id, shift));
    return isSuccess(result)
      ? { ...result, response: result.response.bookingRates?.[0]?.rate }
      : result;
  }

  /** A failure if nothing can be sent now. */
  async function hasRisen({ startsAt, endsAt }: Pick<Shift, "startsAt" | "endsAt">) {
    const shift = { role, startsAt, endsAt };
    const isW2 = location.employmentType === EMPLOYMENT_TYPE.W2;
    const shown = isW2
      ? w2Prices[aboutW2Shift(location.id, shift)]?.bookingRates?.[0]?.rate
      : prices[startsAt]?.bookingRate;
    const fresh = await askTwice(() => (isW2 ? askW2(shift) : ask(startsAt)));
    if (!isSuccess(fresh)) return isCutOff(fresh) && fresh;
    return Boolean(fresh.response && fresh.response > (shown ?? 0));
  }

  return {
    prices,
    ask,
    /**
     * Whether the order costs more by now than the summary shows. What can't be read stops no order, but a dead
     * line does: the order couldn't leave either.
     */
    async haveRisen() {
      const risen = await Promise.all(
        summary.shiftDates.map((date) => hasRisen(date).catch(() => false)),
      );
      return risen.find((one) => typeof one === "object") ?? risen.includes(true);
    },
    hasOnDemand: kinds.includes("onDemand"),
    hasHoliday: kinds.includes("holiday"),
  };
}
