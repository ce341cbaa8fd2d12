import { useStore } from "react-redux";
import type { Shift } from "#/domain/records/shift";
import { getCancellationPolicy, hasWarnings } from "#/domain/shifts/cancellation";
import { at, HOUR } from "#/domain/time/instant";
import { isSuccess } from "#/state/api/call";
import { askAside, askTwice } from "#/state/askAside";
import { atMost, WARNING_MAY_TAKE_MS } from "#/state/atMost";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";

const hoursTo = ({ startsAt }: Shift) => (at(startsAt) - Date.now()) / HOUR;

/** Gigs that the worker is canceling right now, which the servers may not have counted yet. */
const othersOnTheirWay = ({ doubtfulGigs, entities }: WorkerAppState, gig: Shift) =>
  Object.entries(doubtfulGigs).flatMap(([id, { wish }]) => {
    const other = entities.gigs[Number(id)];
    return other && wish === "unaccept" && other.id !== gig.id ? [other] : [];
  });

/** Finds out what canceling this gig now means for the worker. */
export function useCancellationPolicy(
  gig: Shift,
  reportLimit: Record<72 | 12 | 2, (gig: Shift) => void>,
) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();
  const groupId = useWorkerState(({ me }) => me.groupId);
  const hasReasons = useWorkerState(
    ({ entities }) => Object.keys(entities.shiftCancellationReasonTypes).length > 0,
  );

  return async () => {
    if (!hasWarnings(groupId)) return getCancellationPolicy(groupId, hoursTo(gig), {});
    const uncounted = othersOnTheirWay(getState(), gig).map(hoursTo);
    const [answer] = await Promise.all([
      // Always afresh: an old count could leave out the warning that this one ends the account. Without
      // any, the plain question says that it may.
      atMost(
        WARNING_MAY_TAKE_MS,
        askTwice(() => dispatch(WorkerActions.getWorkerCancellationCount())),
      ),
      hasReasons || askAside(() => dispatch(WorkerActions.findTypes())),
    ]);
    const counts = answer && isSuccess(answer) ? answer.response : null;
    const policy = getCancellationPolicy(groupId, hoursTo(gig), {
      regularInfractionCount:
        (counts?.regularInfractionCount ?? 0) +
        uncounted.filter((hours) => hours > 12 && hours <= 72).length,
      sameDayInfractionCount:
        (counts?.sameDayInfractionCount ?? 0) + uncounted.filter((hours) => hours <= 12).length,
    });
    for (const limit of policy.limits) reportLimit[limit](gig);
    return policy;
  };
}
