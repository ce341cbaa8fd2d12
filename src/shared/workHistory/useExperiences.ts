import { useEffect } from "react";
import { experienceEntries } from "#/domain/profile/workHistory";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { useExternalRoles } from "./useExternalRoles";

/**
 * The workplaces that the servers know. The editors find them by their position in this list.
 *
 * @param isLoaded Until then the answers of an unfinished sign-up stay where they are.
 */
export function useExperiences(isLoaded: boolean) {
  const dispatch = useAppDispatch();
  const workHistory = useWorkerState(({ entities }) => entities.workHistory);
  const externalRoles = useExternalRoles();
  useEffect(() => {
    if (!isLoaded) return;
    const entries = experienceEntries(Object.values(workHistory), externalRoles);
    dispatch(WorkerActions.setExperiences(entries));
  }, [dispatch, isLoaded, workHistory, externalRoles]);
  return useWorkerState(({ onboarding }) => onboarding.experiences);
}
