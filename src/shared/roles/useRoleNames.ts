import { getRoleName } from "#/domain/roles/getRoleName";
import { useSharedState } from "#/state/hooks";

/** Names roles in the language of the user. One that the servers don't tell about has an empty name. */
export function useRoleNames() {
  const roles = useSharedState(
    (state) => ("entities" in state ? state.entities : state.typeEntities).roles,
  );
  return (role: number) => {
    const { code, name } = roles[role] ?? {};
    return getRoleName({ roleCode: code, roleName: name }) ?? "";
  };
}
