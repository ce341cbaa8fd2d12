import { isActive } from "#/domain/isActive";
import { useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";

/** The jobs of which an active reference speaks. They keep their title and their start. */
export function useReferencedJobs(): number[] {
  const references = useWorkerState(({ entities }) => entities.references);
  const ofUser = useWorkerState((state) => ownUser(state)?.userReferences);
  return [...Object.values(references), ...(ofUser ?? [])].flatMap((reference) =>
    isActive(reference) && reference.workHistoryId ? reference.workHistoryId : [],
  );
}
