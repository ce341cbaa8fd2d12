import { useStore } from "react-redux";
import type { Shift } from "#/domain/records/shift";
import {
  type CancellationPolicy,
  getCancellationPolicy,
  hasWarnings,
} from "#/domain/shifts/cancellation";
import { at, HOUR } from "#/domain/time/instant";
import { isSuccess } from "#/state/api/call";
import { askAside, askTwice } from "#/state/askAside";
import { atMost, WARNING_MAY_TAKE_MS } from "#/state/atMost";
import { addressOf } from "#/state/carryOut";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { lastTryAt } from "#/state/inTurn";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";

/** Half of the time for the warning: one that hangs must not keep the count from being asked for. */
const OTHERS_MAY_TAKE_MS = WARNING_MAY_TAKE_MS / 2;

/** The servers count a cancellation once it has arrived. Those of other gigs may be on their way. */
const othersHaveArrived = ({ doubtfulGigs, entities }: WorkerAppState) =>
  Promise.all(
    Object.entries(doubtfulGigs).map(([id, { wish }]) => {
      const { acceptedShiftOfferId: offerId } = entities.gigs[Number(id)] ?? {};
      return wish === "unaccept" && offerId
        ? lastTryAt(addressOf(WorkerActions.unacceptOffer(offerId)))
        : null;
    }),
  );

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

  /** The business may have moved the start. */
  function hours() {
    const { startsAt } = getState().entities.gigs[gig.id] ?? gig;
    return (at(startsAt) - Date.now()) / HOUR;
  }

  async function findCounts() {
    const [answer] = await Promise.all([
      // Always afresh: an old count could leave out the warning that this one ends the account. Without
      // any, the plain question says that it may.
      atMost(
        WARNING_MAY_TAKE_MS,
        atMost(OTHERS_MAY_TAKE_MS, othersHaveArrived(getState())).then(() =>
          askTwice(() => dispatch(WorkerActions.getWorkerCancellationCount())),
        ),
      ),
      hasReasons || askAside(() => dispatch(WorkerActions.findTypes())),
    ]);
    return answer && isSuccess(answer) ? answer.response : null;
  }

  async function findPolicy() {
    const [counts] = await Promise.all([
      hasWarnings(groupId) ? findCounts() : null,
      askAside(() => dispatch(WorkerActions.getGig(gig.id))),
    ]);
    const policy = getCancellationPolicy(groupId, hours(), counts ?? {});
    for (const limit of policy.limits) reportLimit[limit](gig);
    return policy;
  }

  /** What the worker was told may have lain there until a limit had passed. */
  const isOutdated = ({ holdsUntil }: CancellationPolicy) =>
    holdsUntil !== null && hours() <= holdsUntil;

  return { findPolicy, isOutdated };
}
