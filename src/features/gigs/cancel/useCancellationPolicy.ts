import type { Shift } from "#/domain/records/shift";
import { getCancellationPolicy, hasWarnings } from "#/domain/shifts/cancellation";
import { at, HOUR } from "#/domain/time/instant";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";

/** Finds out what canceling this gig now means for the worker, or why that can't be told. */
export function useCancellationPolicy(
  gig: Shift,
  reportLimit: Record<72 | 12 | 2, (gig: Shift) => void>,
) {
  const dispatch = useAppDispatch();
  const groupId = useWorkerState(({ me }) => me.groupId);
  const hasReasons = useWorkerState(
    ({ entities }) => Object.keys(entities.shiftCancellationReasonTypes).length > 0,
  );

  return async () => {
    const hours = () => (at(gig.startsAt) - Date.now()) / HOUR;
    if (!hasWarnings(groupId)) return getCancellationPolicy(groupId, hours(), {});
    const [counts, types] = await Promise.all([
      // Always afresh: an old count could leave out the warning that this one ends the account.
      dispatch(WorkerActions.getWorkerCancellationCount()),
      hasReasons ? null : dispatch(WorkerActions.findTypes()),
    ]);
    if (!isSuccess(counts)) return counts;
    if (types && !isSuccess(types)) return types;
    const policy = getCancellationPolicy(groupId, hours(), counts.response);
    for (const limit of policy.limits) reportLimit[limit](gig);
    return policy;
  };
}
