import type { Shift } from "#/domain/records/shift";

/** The reports learn of a shift, but neither who works it, whom to ask for, nor what the Pro is told. */
export const withoutPeople = (shift: Shift) =>
  Object.fromEntries(
    Object.entries(shift).filter(
      ([name]) =>
        !/^(acceptedShiftOffer|onsiteContact|shiftMemo|shiftRatings|shiftSet|location$)/.test(name),
    ),
  );
