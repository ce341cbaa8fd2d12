import { useEffect, useRef } from "react";
import { useStore } from "react-redux";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { describeFailure } from "#/state/api/exchange";
import { useAppDispatch } from "#/state/hooks";
import { toolsFor } from "#/state/worker/account/roles";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";

/**
 * Tells what the worker has to bring to a gig of this role, and whether they have it all. The lists
 * are asked for when the screen opens, so that accepting doesn't wait for them.
 */
export function useRequiredTools(role: number) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();
  const latest = useRef<Promise<ApiResult>>(null);

  function load() {
    latest.current = dispatch(WorkerActions.checkMissingEquipment()).catch((reason) => ({
      type: "",
      ...describeFailure(reason),
    }));
    return latest.current;
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each screen.
  useEffect(() => {
    load();
  }, []);

  return async () => {
    const known = await latest.current;
    // A load that failed is tried again.
    const result = known && isSuccess(known) ? known : await load();
    if (!isSuccess(result)) return result;
    const { approvedRolesEquipment: all, entities } = getState();
    const tools = toolsFor(role, all);
    const areComplete = tools.every(({ equipment }) => equipment in entities.workerEquipments);
    return { tools, areComplete };
  };
}
