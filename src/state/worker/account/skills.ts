import { SharedApi } from "../../api/SharedApi";

/** The id of a known skill, or the worker's own words. */
export type PendingSkill = number | string;

export const SkillActions = {
  /** Adds what is missing. What was there before stays. */
  setSkills: SharedApi.post("SET_MEMBER_SKILLS", (pendingSkills: PendingSkill[]) => ({
    endpoint: "me/skills",
    body: { pendingSkills },
    payload: pendingSkills,
  })),

  deleteSkills: SharedApi.del("DELETE_MEMBER_SKILLS", (pendingSkills: PendingSkill[]) => ({
    endpoint: "me/skills",
    body: { pendingSkills },
    payload: pendingSkills,
  })),
};
