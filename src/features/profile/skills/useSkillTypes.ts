import { useSharedState } from "#/state/hooks";

/** The skills that everybody knows, in both apps. */
export const useSkillTypes = () =>
  useSharedState((state) => ("entities" in state ? state.entities : state.typeEntities).skills);
