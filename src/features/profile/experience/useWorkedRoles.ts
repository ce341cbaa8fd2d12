/*
 * Loads the work summary of an approved worker and hands out its roles in the worker's order,
 * together with the load state. The order lives in the store and is filled from storage when
 * missing there. A change of the total shifts triggers a reload.
 */
import { useEffect, useState } from "react";
import { getRoles } from "#/domain/profile/roles";
import { isSuccess, nothingToAsk } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { getStored } from "#/state/session";
import type { WorkSummaryRole } from "#/state/worker/account/earnings";
import { WorkerActions } from "#/state/worker/actions";
import { useLoad } from "#/ui/hooks/useLoad";
import { useNews } from "#/ui/hooks/useNews";

/** What an approved worker has worked in each role, in the order that they gave them. */
export function useWorkedRoles() {
  const dispatch = useAppDispatch();
  const isApproved = useWorkerState(({ me }) => Boolean(me.approved));
  const order = useWorkerState(({ me }) => me.rolesOrder);
  const [roles, setRoles] = useState<WorkSummaryRole[]>([]);

  const load = useLoad(async () => {
    if (!isApproved) return nothingToAsk;
    const result = await dispatch(WorkerActions.getWorkSummary());
    // After a failed call the earlier roles stay as they were, and the failure reaches the caller
    // through the load state.
    if (isSuccess(result)) setRoles(result.response.roles ?? []);
    return result;
  }, String(isApproved));
  // The total above them comes with the worker's own record.
  useNews(
    useWorkerState((state) => ownUser(state)?.kelvoExperience?.totalShifts),
    load.reload,
  );

  // An order in the store wins over the stored one. Dispatching the stored order sets off this
  // effect again, which then stops at the first line.
  useEffect(() => {
    if (order) return;
    getStored<number[]>("rolesOrder").then((stored) => {
      if (stored) dispatch(WorkerActions.setRolesOrder(stored));
    });
  }, [order, dispatch]);

  // Ordered on each render instead of on arrival, so a new order shows without another request.
  return { load, roles: getRoles(roles, order) };
}
