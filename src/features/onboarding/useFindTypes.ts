import { useStore } from "react-redux";
import { type ApiResult, nothingToAsk } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";

/** Returns a function that loads the names of roles, jobs and tools, unless the start has done so. */
export function useFindTypes() {
  const dispatch = useAppDispatch();
  const store = useStore<WorkerAppState>();
  return async (): Promise<ApiResult> => {
    const { roles } = store.getState().entities;
    return Object.keys(roles).length > 0 ? nothingToAsk : dispatch(WorkerActions.findTypes());
  };
}
