import { useEffect, useRef, useState } from "react";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { EMPLOYMENT_TYPE } from "#/domain/constants/shifts";
import type { Shift } from "#/domain/records/shift";
import { useScreen } from "#/navigation/useScreen";
import { isSuccess } from "#/state/api/call";
import { isCutOff } from "#/state/api/exchange";
import { askTwice } from "#/state/askAside";
import { BusinessActions } from "#/state/business/actions";
import { notify } from "#/state/business/shifts/orders";
import { readShiftPrice, type ShiftPrice } from "#/state/business/shifts/prices";
import { useAppDispatch } from "#/state/hooks";
import { usePricingKind } from "./usePricingKind";

/** What came in of the prices of this order. The store has those for employees. */
export function usePrices() {
  const { summary, location, tempShiftId } = useScreen("ShiftSummary").params;
  const { role } = summary;
  const dispatch = useAppDispatch();
  const [prices, setPrices] = useState<Record<string, ShiftPrice>>({});
  /** By the start, the lowest: the page renews what it shows, and nobody may have looked since. */
  const toldRates = useRef<Record<string, number>>({});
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

  function tell(startsAt: string, rate: number | null | undefined) {
    if (rate) toldRates.current[startsAt] = Math.min(rate, toldRates.current[startsAt] ?? rate);
  }

  async function ask(startsAt: string) {
    const query = { role, startsAt, recurrence: summary.recurrence && (true as const) };
    const result = await dispatch(BusinessActions.getShiftPrice(location.id, query));
    if (!isSuccess(result)) return result;
    const price = readShiftPrice(result.response);
    setPrices((known) => ({ ...known, [startsAt]: price }));
    tell(startsAt, price.bookingRate);
    return { ...result, response: price.bookingRate };
  }

  async function askW2(shift: Pick<Shift, "role" | "startsAt" | "endsAt">) {
    const result = await dispatch(BusinessActions.getW2Pricing(location.id, shift));
    if (!isSuccess(result)) return result;
    const rate = result.response.bookingRates?.[0]?.rate;
    tell(shift.startsAt, rate);
    return { ...result, response: rate };
  }

  /** The new rate if it is a higher one, else 0, and a failure if nothing can be sent now. */
  async function findRise({ startsAt, endsAt }: Pick<Shift, "startsAt" | "endsAt">) {
    const shift = { role, startsAt, endsAt };
    const isW2 = location.employmentType === EMPLOYMENT_TYPE.W2;
    const told = toldRates.current[startsAt] ?? 0;
    const fresh = await askTwice(() => (isW2 ? askW2(shift) : ask(startsAt)));
    if (!isSuccess(fresh)) return isCutOff(fresh) ? fresh : 0;
    return fresh.response && fresh.response > told ? fresh.response : 0;
  }

  return {
    prices,
    ask,
    askW2,
    /**
     * Whether the order costs more by now than the user was told. From then on they know the new price. What can't
     * be read stops no order, but a dead line does: the order couldn't leave either.
     */
    async haveRisen() {
      const { shiftDates } = summary;
      const rises = await Promise.all(shiftDates.map((date) => findRise(date).catch(() => 0)));
      const failure = rises.find((rise) => typeof rise === "object");
      if (failure) return failure;
      for (const [index, { startsAt }] of shiftDates.entries()) {
        if (rises[index]) toldRates.current[startsAt] = Number(rises[index]);
      }
      return rises.some(Boolean);
    },
    hasOnDemand: kinds.includes("onDemand"),
    hasHoliday: kinds.includes("holiday"),
  };
}
