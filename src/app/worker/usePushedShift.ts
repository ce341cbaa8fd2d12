/*
 * Fetches a shift by its id, then either opens its details or, when somebody else has accepted it,
 * keeps it as missed until the caller calls forget. A failed fetch offers another try in a dialog.
 */
import { useState } from "react";
import type { Shift } from "#/domain/records/shift";
import { isAccepted } from "#/domain/shifts/actions";
import { navigate } from "#/navigation/navigation";
import type { PushData } from "#/platform/pushes/types";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings as workerStrings } from "#/strings/tableA";
import { strings } from "#/strings/tableB";
import { useDialog } from "#/ui/dialogs/useDialog";

/** A gig that a push announced: it opens, unless another Pro was faster. */
export function usePushedShift() {
  const dispatch = useAppDispatch();
  const dialog = useDialog();
  const userId = useWorkerState(({ me }) => me.id);
  const data = useWorkerState(({ util }) => util.PNData);
  /** The offer that was missed. */
  const [missed, setMissed] = useState<PushData | null>(null);

  // The default is read when open is called, so a retry, which passes its offer on, keeps the one
  // it began with even if PNData has changed since.
  async function open(shiftId: number, offer = data as PushData | null) {
    const result = await dispatch(WorkerActions.getShiftDetail(shiftId));
    if (!isSuccess(result)) {
      if (result.isOutlived) return;
      dialog.show({
        title: workerStrings.whoops,
        subTitle: result.error,
        negativeText: strings.close,
        positiveText: strings.try_again,
        onPressPositive: () => setTimeout(() => open(shiftId, offer)),
      });
      return;
    }
    // Accepted by another user gives true and not false, so taken. Accepted by this user gives
    // true and not true, so the details open.
    const isTaken = isAccepted(result.response) && !isAccepted(result.response, userId);
    // Fields of the offer win over those read from the shift, and spreading a null offer adds
    // nothing.
    if (isTaken) setMissed({ ...describe(result.response), ...offer });
    else navigate("GigDetail", { gigId: shiftId, isCompleted: false });
  }

  return { open: (shiftId: number) => open(shiftId), missed, forget: () => setMissed(null) };
}

/** In the words of a push, since not every push about a gig says what it is. */
const describe = (shift: Shift): PushData => ({
  shiftId: String(shift.id),
  startsAt: shift.startsAt,
  endsAt: shift.endsAt,
  timezone: shift.locationTimezone ?? undefined,
  role: String(shift.role),
  locationName: shift.locationName ?? undefined,
});
