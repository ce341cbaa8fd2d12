import type { ShiftOffer } from "#/domain/records/shift";
import type { AnyShift } from "#/state/business/shifts/days";

/** The Pro who holds a shift, as far as the answers have told. */
export const proOf = ({ acceptedShiftOffer }: Pick<AnyShift, "acceptedShiftOffer">) =>
  (acceptedShiftOffer as ShiftOffer | null | undefined)?.user ?? null;
