import { SHIFT_EXCLUSIVITY_TYPE } from "#/domain/constants/shifts";
import type { Shift } from "#/domain/records/shift";
import type { Role } from "#/domain/records/types";

const EVENT_COOK = 150;

export const isGigExclusiveForFavorites = (shift: Pick<Shift, "shiftExclusivityType">) =>
  shift.shiftExclusivityType === SHIFT_EXCLUSIVITY_TYPE.MY_FAVORITES_ONLY;

export const isGigExclusiveForFavoritesAndPastPros = (shift: Pick<Shift, "shiftExclusivityType">) =>
  shift.shiftExclusivityType === SHIFT_EXCLUSIVITY_TYPE.MY_FAVORITES_AND_PAST_PROS_ONLY;

/** By the business. Until then only the Pro may have given it back, and it is open again. */
export const isCanceled = ({ status }: Pick<Shift, "status">) => status === "CANCELED";

export const getShiftsInMultiDaySet = (shift: Pick<Shift, "shiftSet">) => shift.shiftSet ?? [];

/** The days of its set as a business reads them: those that it hasn't canceled. */
export function openDaysOf({ multidaySet, shiftSet }: Pick<Shift, "multidaySet" | "shiftSet">) {
  const canceled = getShiftsInMultiDaySet({ shiftSet }).filter(isCanceled);
  return (multidaySet ?? []).filter(({ shiftId }) => !canceled.some(({ id }) => id === shiftId));
}

export const isGigMultiday = (shift: Pick<Shift, "inMultidaySet" | "shiftSet">) =>
  shift.inMultidaySet === true && getShiftsInMultiDaySet(shift).length > 1;

/** Whether the business may pick an attire for this role. */
export const attireSelectable = (role: Pick<Role, "value" | "displayType">) =>
  role.displayType === "FRONT_OF_HOUSE" || role.value === EVENT_COOK;
