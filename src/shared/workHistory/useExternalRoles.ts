import { useMemo } from "react";
import { useSharedState } from "#/state/hooks";

/** The jobs that a work history can name, in both apps. */
export const useExternalRoles = () =>
  useSharedState(
    (state) => ("entities" in state ? state.entities : state.typeEntities).externalRoles,
  );

export function useSortedExternalRoles() {
  const roles = useExternalRoles();
  return useMemo(
    () => Object.values(roles).sort((one, other) => one.name.localeCompare(other.name)),
    [roles],
  );
}
