/*
 * Fills the onboarding state from a user's record, first the experiences and then the references.
 * Both are computed from the same `jobs` in the same order, which positions rely on.
 */
import { isActive } from "#/domain/isActive";
import { experienceEntries, processReferences } from "#/domain/profile/workHistory";
import type { ExternalRole } from "#/domain/records/types";
import type { User } from "#/domain/records/user";
import type { Thunk } from "#/state/dispatch";
import { OnboardingActions } from "#/state/worker/onboarding";

/** Lays out the worker's jobs and references for the editors, which know them by their position. */
export const setUpWorkExperience =
  (
    { workHistoryActive, userReferences }: Pick<User, "workHistoryActive" | "userReferences">,
    externalRoles: Record<string, ExternalRole>,
  ): Thunk<void> =>
  (dispatch) => {
    const jobs = workHistoryActive ?? [];
    // Withdrawn references are dropped before they are laid out. A missing list counts as empty.
    const references = (userReferences ?? []).filter(isActive);
    dispatch(OnboardingActions.setExperiences(experienceEntries(jobs, externalRoles)));
    dispatch(OnboardingActions.addReference(processReferences(jobs, references, externalRoles)));
  };
