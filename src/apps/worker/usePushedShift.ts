import { useEffect, useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import type { Shift } from "#/domain/records/shift";
import { isAccepted } from "#/domain/shifts/actions";
import { isCanceled } from "#/domain/shifts/traits";
import { getFront, goBack, isInFront, onFront, openAbove } from "#/navigation/navigation";
import type { PushData } from "#/platform/pushes/types";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";

/**
 * A gig that a push announced: its screen opens at once, and shows by itself that it loads or failed.
 * If another Pro was faster, the waitlist takes its place, unless the worker has moved on by then.
 */
export function usePushedShift() {
  const dispatch = useAppDispatch();
  const userId = useWorkerState(({ me }) => me.id);
  const data = useWorkerState(({ util }) => util.PNData);
  /** The offer that was missed. */
  const [missed, setMissed] = useState<PushData | null>(null);

  // Over the next offer, post or link the old news would seem to be about that.
  useEffect(() => {
    const front = getFront();
    return missed ? onFront(() => getFront() !== front && setMissed(null)) : undefined;
  }, [missed]);

  async function open(shiftId: number) {
    setMissed(null);
    const gig = { gigId: shiftId, isCompleted: false };
    const wasOpen = isInFront("GigDetail", gig);
    openAbove("GigDetail", gig);
    const result = await dispatch(WorkerActions.getShiftDetail(shiftId));
    if (!isSuccess(result) || !isInFront("GigDetail", gig)) return;
    // The screen itself tells that a gig was canceled.
    if (isCanceled(result.response)) return;
    if (!isAccepted(result.response) || isAccepted(result.response, userId)) return;
    if (!wasOpen) goBack();
    setMissed({ ...describe(result.response), ...(data as PushData | null) });
  }

  /** Whoever joins the waitlist closes it too: that is reported as both. */
  function forget() {
    KelvoAnalytics.track("waitlist", { action: "ignore", shiftId: missed?.shiftId });
    setMissed(null);
  }

  return { open, missed, forget };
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
