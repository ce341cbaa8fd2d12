import { useEffect, useRef } from "react";
import { useStore } from "react-redux";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { askTwice } from "#/state/askAside";
import { atMost, WARNING_MAY_TAKE_MS } from "#/state/atMost";
import { useAppDispatch } from "#/state/hooks";
import { toolsFor } from "#/state/worker/account/roles";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";

/**
 * Tells what the worker has to bring to a gig of this role, if they lack any of it. The lists are asked
 * for when the screen opens, so that accepting doesn't wait for them.
 */
export function useRequiredTools(role: number) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();
  const asked = useRef<Promise<ApiResult>>(undefined);
  const load = () => dispatch(WorkerActions.checkMissingEquipment());

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each screen.
  useEffect(() => {
    asked.current = load();
  }, []);

  return async () => {
    const answer = await atMost(WARNING_MAY_TAKE_MS, askTwice(load, asked.current));
    const { approvedRolesEquipment: all, entities } = getState();
    const owned = entities.workerEquipments;
    // Nobody loses a gig because the servers can't say which tools they have.
    const isKnown = (answer && isSuccess(answer)) || Object.keys(owned).length > 0;
    const tools = toolsFor(role, all);
    return isKnown && tools.some(({ equipment }) => !(equipment in owned)) ? tools : [];
  };
}
