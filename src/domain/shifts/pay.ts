import { centsFor, formatDollars } from "#/domain/money/dollars";
import type { Shift } from "#/domain/records/shift";
import { getPaidHours, getScheduledHours } from "./duration";

type Worked = Parameters<typeof getPaidHours>[0];
type Paid = Worked & Pick<Shift, "acceptedShiftOfferId" | "acceptedShiftOfferRate">;

/** Rates are in cents per hour. An invalid shift, such as one without a clock-in, has no amount. */
const NONE = "N/A";

/**
 * What the shift pays, in cents. Once a Pro holds it, the accepted rate and the recorded hours count.
 * Until then it is an estimate from the offered rate and the schedule.
 */
export function getTotalRawNumber(rate: number, shift: Paid, isInvalid = false) {
  if (isInvalid) return NONE;
  if (!shift.acceptedShiftOfferId) return centsFor(rate, getScheduledHours(shift));
  return centsFor(shift.acceptedShiftOfferRate ?? 0, getPaidHours(shift));
}

export function getTotal(rate: number, shift: Paid, isInvalid = false): string {
  const cents = getTotalRawNumber(rate, shift, isInvalid);
  return cents === NONE ? NONE : formatDollars(cents);
}

/** What the business pays, by its own rate. */
export const getGrossCents = (rate: number, shift: Worked) => centsFor(rate, getPaidHours(shift));
