import { useState } from "react";
import type { MultidaySetEntry, Shift } from "#/domain/records/shift";
import { openDaysOf } from "#/domain/shifts/traits";
import { dayIn } from "#/domain/time/calendar";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch } from "#/state/hooks";
import { MultidayEditOtherShiftsModal } from "./MultidayEditOtherShiftsModal";
import { useNewDay } from "./useNewDay";

export type OtherDays = ReturnType<typeof useOtherDays>;

/** Offers the other days of a set, once one was changed. */
export function useOtherDays() {
  const dispatch = useAppDispatch();
  const { goBack } = useScreen("EditShift");
  const showNewDay = useNewDay();
  const [changed, setChanged] = useState<Shift | null>(null);

  /** The shift with its set as it is by now, or null if there is no other day. */
  async function find({ organizationId, id, inMultidaySet, locationTimezone }: Shift) {
    if (!inMultidaySet) return null;
    const result = await dispatch(BusinessActions.getMultidayShift(organizationId, id));
    if (!isSuccess(result)) return null;
    const multidaySet = openDaysOf(result.response);
    return multidaySet.length > 1 ? { ...result.response, multidaySet, locationTimezone } : null;
  }

  function open(day: MultidaySetEntry, { organizationId, locationTimezone }: Shift) {
    // What this form shows is from before the change.
    if (!showNewDay()) goBack();
    navigate("ShiftDetail", {
      organizationId,
      gigId: day.shiftId,
      selectedDate: dayIn(locationTimezone, day.startsAt),
    });
  }

  const modal = changed && (
    <MultidayEditOtherShiftsModal
      shift={changed}
      handleClick={(day) => open(day, changed)}
      onClose={() => showNewDay() || navigate("Calendar")}
    />
  );
  return { find, show: setChanged, modal };
}
