import { isActive } from "#/domain/isActive";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { useLoad } from "#/ui/hooks/useLoad";

/** Who vouches for the worker. Those who were withdrawn don't count. */
export function useReferences() {
  const dispatch = useAppDispatch();
  const table = useWorkerState(({ entities }) => entities.references);
  const load = useLoad(() => dispatch(WorkerActions.getReference()));
  return { load, references: Object.values(table).filter(isActive) };
}
