/*
 * Reports how a member edits jobs and skills, each name prefixed with "MEMBER_PROFILE ". The
 * shared events for jobs come ready-made from withPrefix, while those for skills are written out
 * here.
 */
import { withPrefix } from "./withPrefix";

const { screen, track, roleEvents } = withPrefix("MEMBER_PROFILE ");

/** How members look after their own profile. */
export const memberProfileAnalytics = {
  experienceEdit: () => screen("Experience Edit Scene"),
  experienceAdd: () => screen("Experience Add Scene"),
  // The prefix stays in front of the camel-case name as well: "MEMBER_PROFILE
  // memberProfileEditSkillsScene".
  memberProfileEditSkillsScene: () => screen("memberProfileEditSkillsScene"),

  // Takes a list, so several skills can go out in one event; the other skill events with data take
  // one string each.
  memberProfileUserDefinedSkillAdded: (skillAdded: string[]) =>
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

  ...roleEvents,
};
