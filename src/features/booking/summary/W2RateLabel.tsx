import type { Shift } from "#/domain/records/shift";
import { ShiftRate } from "#/shared/shifts/W2Shift";
import { BusinessActions } from "#/state/business/actions";
import { aboutW2Shift } from "#/state/business/shifts/prices";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";
import { NoPrice } from "./RateLabel";

type Props = { locationId: number; shift: Pick<Shift, "role" | "startsAt" | "endsAt"> };

/** What an employee costs on one date, with the overtime. */
export function W2RateLabel({ locationId, shift }: Props) {
  const dispatch = useAppDispatch();
  const about = aboutW2Shift(locationId, shift);
  const rates = useBusinessState(({ w2Pricing }) => w2Pricing[about]?.bookingRates) ?? [];
  const load = useFreshRecord(
    () => dispatch(BusinessActions.getW2Pricing(locationId, shift)),
    shift.startsAt,
  );
  if (rates.length === 0) return <NoPrice {...load} />;
  return <ShiftRate rates={rates} view="summary" />;
}
