import { formatDollars } from "#/domain/money/dollars";
import type { CancellationFee } from "#/domain/records/booking";
import { formatDate } from "#/domain/time/format";
import { type ApiFailureAction, isSuccess } from "#/state/api/call";
import { noAnswer } from "#/state/api/exchange";
import { askTwice } from "#/state/askAside";
import { atMost, WARNING_MAY_TAKE_MS } from "#/state/atMost";
import { BusinessActions } from "#/state/business/actions";
import { type AnyShift, isFake } from "#/state/business/shifts/days";
import type { Thunk } from "#/state/dispatch";
import { type CancelChoice, FEE_NOTE } from "./CancelRecurringShiftModal";

/** In cents. */
type Costs = { shift: number; series: number };
/** Or why it couldn't be read. */
export type Fee = Costs | ApiFailureAction;

const FREE: Costs = { shift: 0, series: 0 };

/** What canceling costs now. Nobody has accepted the days that have no shift yet. */
export const readFee =
  (gig: AnyShift): Thunk<Promise<Fee>> =>
  async (dispatch) => {
    if (isFake(gig)) return FREE;
    const isStanding = gig.shiftRecurrenceId ? true : undefined;
    const ask = () =>
      dispatch(BusinessActions.getCancellationFee(gig.locationId, gig.id, isStanding));
    const result = await atMost(WARNING_MAY_TAKE_MS, askTwice(ask));
    if (!result) return { type: "", ...noAnswer() };
    return isSuccess(result) ? read(result.response, gig.id) : result;
  };

const read = (answer: CancellationFee, id: number): Costs => ({
  shift: answer.perShiftFees?.find(({ shiftId }) => shiftId === id)?.fee ?? answer.fee ?? 0,
  series: answer.acceptedShiftCount ? (answer.totalFees ?? 0) : 0,
});

/** Nobody knows how much it may be. */
const UNKNOWN = Number.POSITIVE_INFINITY;

function costOf(fee: Fee, choice: CancelChoice): number {
  if ("error" in fee) return UNKNOWN;
  return choice === 1 ? fee.series : fee.shift;
}

/** Whether it costs more than the business has agreed to. An amount that nobody has named yet does. */
export function hasRisen(fee: Fee, told: Fee, choice: CancelChoice) {
  const [cost, agreed] = [costOf(fee, choice), costOf(told, choice)];
  return agreed === UNKNOWN && cost < UNKNOWN ? cost > 0 : cost > agreed;
}

export function describeFee(fee: Fee, choice: CancelChoice): string {
  const cost = costOf(fee, choice);
  if (cost === 0) return "";
  if (cost === UNKNOWN) return `${FEE_NOTE}.`;
  return choice === 1
    ? `At least one of these shifts has been filled by a pro. The pro(s) needs to be compensated for lost income, so you will be charged ${formatDollars(cost)}`
    : `If you choose to cancel this shift, you will be charged ${formatDollars(cost)} according to our cancellation policy. A Pro has already committed to this time and needs to be compensated for the lost income. Do you still want to cancel?`;
}

/** For whoever has left the shift before its new price was known. */
export function describeUncanceled(gig: AnyShift, fee: Fee, choice: CancelChoice): string {
  const day = formatDate(gig.startsAt, gig.locationTimezone, { format: "ddd, MMM D" });
  const cost = costOf(fee, choice);
  const price = cost === UNKNOWN ? "unknown right now" : formatDollars(cost);
  return `Your shift on ${day} wasn't canceled, since the cancellation fee is ${price}.`;
}
