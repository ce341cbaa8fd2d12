import { useMemo } from "react";
import { getPastGigs } from "#/domain/shifts/lists";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { findCurrentGigs, ownGigs, upcomingGigs } from "#/state/worker/gigs/ownGigs";
import { useFreshList } from "#/ui/hooks/useFreshList";
import { useRenewal } from "#/ui/hooks/useRenewal";

/** What the worker has to do, and what they have worked. */
export function useOwnGigs() {
  const dispatch = useAppDispatch();
  const slice = useWorkerState(({ gigs }) => gigs);
  const own = useWorkerState(ownGigs);
  const upcoming = useWorkerState(upcomingGigs);
  const past = useMemo(() => getPastGigs(own), [own]);

  /** For those that are over, too: the business may have confirmed or changed their hours. */
  const refreshAll = () => dispatch(WorkerActions.findAllGigs());
  useRenewal(refreshAll);
  const load = () => (slice.isComplete ? dispatch(findCurrentGigs()) : refreshAll());

  return {
    ...useFreshList(load, slice),
    refreshAll,
    isComplete: slice.isComplete,
    upcoming,
    past,
  };
}
