import type { BusinessAppState } from "./business/reducer";
import type { WorkerAppState } from "./worker/reducer";

/** The record of the signed-in worker: `useWorkerState(ownUser)`. */
export const ownUser = ({ entities, me }: WorkerAppState) => entities.user?.[me.id ?? 0];

/** The business of whoever is signed in there: `useBusinessState(ownOrganization)`. */
export const ownOrganization = ({ organizationEntities, me }: BusinessAppState) =>
  organizationEntities.organizations[me.organizationId ?? 0];
