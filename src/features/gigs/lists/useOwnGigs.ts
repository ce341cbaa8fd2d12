import { useMemo } from "react";
import { getPastGigs } from "#/domain/shifts/lists";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { ownGigs, upcomingGigs } from "#/state/worker/gigs/ownGigs";
import { useFreshList } from "#/ui/hooks/useFreshList";

/** What the worker has to do, and what they have worked. */
export function useOwnGigs() {
  const dispatch = useAppDispatch();
  const slice = useWorkerState(({ gigs }) => gigs);
  const own = useWorkerState(ownGigs);
  const upcoming = useWorkerState(upcomingGigs);
  const past = useMemo(() => getPastGigs(own), [own]);

  async function load() {
    if (!slice.isComplete) return dispatch(WorkerActions.findAllGigs());
    const result = await dispatch(WorkerActions.findGigs());
    if (isSuccess(result)) askForMissing(result.response.result as number[]);
    return result;
  }

  /** What is no longer current may have been canceled by the business, or be over. */
  function askForMissing(current: readonly number[]) {
    for (const { id } of upcoming) {
      if (!current.includes(id)) dispatch(WorkerActions.getGig(id));
    }
  }

  return {
    ...useFreshList(load, slice),
    /** For those that are over, too: the business may have confirmed or changed their hours. */
    refreshAll: () => dispatch(WorkerActions.findAllGigs()),
    isComplete: slice.isComplete,
    upcoming,
    past,
  };
}
