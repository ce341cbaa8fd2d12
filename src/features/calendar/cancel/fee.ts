import { formatDollars } from "#/domain/money/dollars";
import type { CancellationFee } from "#/domain/records/booking";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { type AnyShift, isFake } from "#/state/business/shifts/days";
import type { Thunk } from "#/state/dispatch";
import { type CancelChoice, FEE_NOTE } from "./CancelRecurringShiftModal";

/** In cents. */
type Fee = { shift: number; series: number; acceptedCount: number };

const FREE: Fee = { shift: 0, series: 0, acceptedCount: 0 };

/** What canceling costs now, or "unknown". Nobody has accepted the days that have no shift yet. */
export const readFee =
  (gig: AnyShift): Thunk<Promise<Fee | "unknown">> =>
  async (dispatch) => {
    if (isFake(gig)) return FREE;
    const isStanding = gig.shiftRecurrenceId ? true : undefined;
    const result = await dispatch(
      BusinessActions.getCancellationFee(gig.locationId, gig.id, isStanding),
    );
    return isSuccess(result) ? read(result.response, gig.id) : "unknown";
  };

const read = (answer: CancellationFee, id: number): Fee => ({
  shift: answer.perShiftFees?.find(({ shiftId }) => shiftId === id)?.fee ?? answer.fee ?? 0,
  series: answer.totalFees ?? 0,
  acceptedCount: answer.acceptedShiftCount ?? 0,
});

export function describeFee(fee: Fee | "unknown", choice: CancelChoice): string {
  if (fee === "unknown") return `${FEE_NOTE}.`;
  if (choice === 1) {
    return fee.acceptedCount > 0 && fee.series > 0
      ? `At least one of these shifts has been filled by a pro. The pro(s) needs to be compensated for lost income, so you will be charged ${formatDollars(fee.series)}`
      : "";
  }
  return fee.shift > 0
    ? `If you choose to cancel this shift, you will be charged ${formatDollars(fee.shift)} according to our cancellation policy. A Pro has already committed to this time and needs to be compensated for the lost income. Do you still want to cancel?`
    : "";
}
