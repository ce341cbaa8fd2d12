/*
 * Shows the rates of one shift from the store, and asks for them through the function that the
 * parent passes in. The answer of that request isn't used for display: the rates are found in the
 * store under the key that aboutW2Shift makes.
 */
import type { Shift } from "#/domain/records/shift";
import { ShiftRate } from "#/shared/shifts/W2Shift";
import { aboutW2Shift } from "#/state/business/shifts/prices";
import { useBusinessState } from "#/state/hooks";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";
import { NoPrice } from "./RateLabel";
import type { usePrices } from "./usePrices";

type Props = {
  locationId: number;
  shift: Pick<Shift, "role" | "startsAt" | "endsAt">;
  ask: ReturnType<typeof usePrices>["askW2"];
};

/** What an employee costs on one date, with the overtime. */
export function W2RateLabel({ locationId, shift, ask }: Props) {
  const about = aboutW2Shift(locationId, shift);
  const rates = useBusinessState(({ w2Pricing }) => w2Pricing[about]?.bookingRates) ?? [];
  const load = useFreshRecord(() => ask(shift), shift.startsAt);
  // Known rates win over the state of the request, so NoPrice only shows while there are none.
  if (rates.length === 0) return <NoPrice {...load} />;
  return <ShiftRate rates={rates} view="summary" />;
}
