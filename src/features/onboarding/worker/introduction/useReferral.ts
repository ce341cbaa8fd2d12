import { useEffect } from "react";
import { type BranchParams, getInstallParams } from "#/platform/links/branch";
import { useAppDispatch } from "#/state/hooks";
import { UtilActions } from "#/state/util";
import { WorkerActions } from "#/state/worker/actions";

/**
 * Remembers for the sign-up who or which advertisement sent the worker here. Returns what a later
 * link calls.
 */
export function useReferral() {
  const dispatch = useAppDispatch();

  function take({ ref, recruiticsParams }: BranchParams) {
    const advertisement = asQuery(recruiticsParams ?? {});
    if (advertisement) dispatch(WorkerActions.setRecruiticsUrlParams(advertisement));
    if (typeof ref === "string") dispatch(UtilActions.setReferredByCode(ref));
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the install has happened once.
  useEffect(() => {
    getInstallParams().then(take, console.error);
  }, []);

  return take;
}

const asQuery = (params: object) =>
  Object.entries(params)
    .map((pair) => pair.map(encodeURIComponent).join("="))
    .join("&");
