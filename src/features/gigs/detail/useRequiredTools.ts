import { useEffect, useRef } from "react";
import { type ApiFailureAction, isSuccess } from "#/state/api/call";
import { describeFailure } from "#/state/api/exchange";
import { useAppDispatch } from "#/state/hooks";
import type { ApprovedRoleEquipment } from "#/state/worker/account/roles";
import { WorkerActions } from "#/state/worker/actions";

type Needed = { tools: ApprovedRoleEquipment[]; areComplete: boolean } | ApiFailureAction;

/**
 * What the worker has to bring to a gig of this role, and whether they have it all. It is asked for
 * when the screen opens, so that accepting doesn't wait for it.
 */
export function useRequiredTools(role: number) {
  const dispatch = useAppDispatch();
  const latest = useRef<Promise<Needed>>(null);

  function load() {
    latest.current = ask().catch((reason) => ({ type: "", ...describeFailure(reason) }));
    return latest.current;
  }

  async function ask(): Promise<Needed> {
    const [called, owned] = await Promise.all([
      dispatch(WorkerActions.getApprovedRolesEquipment()),
      dispatch(WorkerActions.getWorkerEquipments()),
    ]);
    if (!isSuccess(called)) return called;
    if (!isSuccess(owned)) return owned;
    const ofRole = called.response.filter((tool) => tool.role === role);
    const tools = [...new Map(ofRole.map((tool) => [tool.equipment, tool])).values()];
    const { workerEquipments = {} } = owned.response.entities;
    return {
      tools,
      areComplete: tools.every(({ equipment }) => equipment in workerEquipments),
    };
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each role.
  useEffect(() => {
    load();
  }, [role]);

  return {
    /** After the worker has changed what they have. */
    reload: load,
    /** A load that failed is tried again. */
    async check() {
      const known = await latest.current;
      return known && !("error" in known) ? known : load();
    },
  };
}
