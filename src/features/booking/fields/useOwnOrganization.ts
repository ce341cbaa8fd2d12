import { useBusinessState } from "#/state/hooks";

/** The signed-in business. */
export const useOwnOrganization = () =>
  useBusinessState(
    ({ organizationEntities, me }) => organizationEntities.organizations[me.organizationId ?? 0],
  );
