import * as marked from "./isMobile";

const PREFIX = "MEMBER_PROFILE ";

const screen = (name: string) => marked.screen(PREFIX + name);
const track = (event: string, properties?: Record<string, unknown>) =>
  marked.track(PREFIX + event, properties);

type Job = { workHistoryId?: number; positionId?: number | null };

/** How members look after their own profile. */
export const memberProfileAnalytics = {
  experienceEdit: () => screen("Experience Edit Scene"),
  experienceAdd: () => screen("Experience Add Scene"),
  memberProfileEditSkillsScene: () => screen("memberProfileEditSkillsScene"),

  memberProfileUserDefinedSkillAdded: (skillAdded: string) =>
    track("memberProfileUserDefinedSkillAdded", { skillAdded }),
  memberProfileKelvoDefinedSkillAdded: (skillAdded: string) =>
    track("memberProfileKelvoDefinedSkillAdded", { skillAdded }),
  memberProfileKelvoDefinedSkillRemoved: (skillRemoved: string) =>
    track("memberProfileKelvoDefinedSkillRemoved", { skillRemoved }),
  memberProfileUserDefinedSkillRemoved: (skillRemoved: string) =>
    track("memberProfileUserDefinedSkillRemoved", { skillRemoved }),
  memberProfileSkillSaved: () => track("memberProfileSkillSaved"),
  memberProfileSkillSearched: () => track("memberProfileSkillSearched"),
  memberProfileSkillExpanded: () => track("memberProfileSkillExpanded"),
  memberProfileSkillCollapsed: () => track("memberProfileSkillCollapsed"),
  memberProfileAddSkillButtonPressed: () => track("memberProfileAddSkillButtonPressed"),
  memberProfileEditSkillsButtonPressed: () => track("memberProfileEditSkillsButtonPressed"),

  experienceRoleAdded: ({ workHistoryId, positionId }: Job) =>
    track("Experience Role Added", { workHistoryId, positionId }),
  experienceRoleDeleted: ({ workHistoryId }: Job) =>
    track("Experience Role Deleted", { workHistoryId }),
  experienceRoleUpdated: ({ workHistoryId, positionId }: Job) =>
    track("Experience Role Updated", { workHistoryId, positionId }),
};
