/*
 * Patches the stored copies of the worker's record once a change request succeeds. The cases take
 * their values from the payload, which repeats what was sent; a new job also needs the response,
 * for its id. Jobs are held twice, in the `workHistory` table and in a user's `workHistoryActive`,
 * so `addJob` and `changeJob` write to both. The cases edit the state in place, which works
 * because `createReducer` hands them Immer drafts.
 */
import { createReducer } from "@reduxjs/toolkit";
import type { User, UserSkill, WorkHistoryItem } from "#/domain/records/user";
import { WorkHistoryActions } from "../../workHistory";
import { ProfileActions } from "./profile";
import { RoleActions } from "./roles";
import { type PendingSkill, SkillActions } from "./skills";

/** Where the worker's own profile, and the editors, find what is known of them. */
type Own = {
  user?: Record<string, User>;
  workHistory: Record<string, WorkHistoryItem>;
  workerEquipments: Record<string, { equipment: number }>;
};

/**
 * What the servers have accepted of a worker's own record. It shows at once, also when the record can't
 * be read again.
 */
export const accepted = createReducer<Own>({ workHistory: {}, workerEquipments: {} }, (on) =>
  on
    .addCase(ProfileActions.updateMeVisibility.success, (own, { payload }) => {
      for (const user of usersIn(own)) user.isPublic = payload.isPublic;
    })
    .addCase(SkillActions.setSkills.success, (own, { payload }) => {
      for (const user of usersIn(own)) {
        const held = user.userSkills ?? [];
        // Keys already held are left out: with skill 3 held and a payload of 3 and "juggling",
        // only "juggling" is added.
        const added = payload.filter((key) => !held.some((skill) => keyOf(skill) === key));
        user.userSkills = [...held, ...added.map(skillOf)];
      }
    })
    .addCase(SkillActions.deleteSkills.success, (own, { payload }) => {
      for (const user of usersIn(own)) {
        // A user without a skill list keeps `undefined` here and doesn't get an empty one.
        user.userSkills = user.userSkills?.filter((skill) => !payload.includes(keyOf(skill)));
      }
    })
    .addCase(RoleActions.deleteWorkerApprovedRole.success, (own, { payload }) => {
      for (const user of usersIn(own)) {
        user.userRoles = user.userRoles?.filter(({ role }) => role !== payload);
      }
    })
    .addCase(RoleActions.addWorkerEquipment.success, (own, { payload }) => {
      own.workerEquipments[payload] = { equipment: payload };
    })
    .addCase(RoleActions.deleteWorkerEquipment.success, (own, { payload }) => {
      delete own.workerEquipments[payload];
    })
    .addCase(WorkHistoryActions.saveWorkHistory.success, (own, { payload, response }) => {
      // The payload is the body that was sent and has no id, so without one in the response there
      // is no key to file the job under.
      if (response?.id) addJob(own, { ...payload, id: response.id, active: true });
    })
    .addCase(WorkHistoryActions.updateWorkHistory.success, (own, { payload }) =>
      changeJob(own, payload.id, payload.changes),
    )
    .addCase(WorkHistoryActions.deleteWorkHistory.success, (own, { payload }) =>
      changeJob(own, payload.id, { active: false }),
    ),
);

/** Only the signed-in one is kept. */
const usersIn = ({ user }: Own) => Object.values(user ?? {});

/**
 * A known skill goes by its number and a free one by its text, so 3 and "3" are different keys.
 */
const keyOf = ({ skillId, otherSkill }: UserSkill): PendingSkill => skillId ?? otherSkill ?? "";

const skillOf = (key: PendingSkill): UserSkill =>
  typeof key === "number" ? { skillId: key, otherSkill: null } : { skillId: null, otherSkill: key };

function addJob(own: Own, job: WorkHistoryItem) {
  own.workHistory[job.id] = job;
  for (const user of usersIn(own)) {
    // The profile may have brought it before its own answer came.
    const others = user.workHistoryActive?.filter(({ id }) => id !== job.id) ?? [];
    user.workHistoryActive = [...others, job];
  }
}

/**
 * Looks in both places, and an unknown id changes nothing. A deletion comes through here as
 * `active: false`, so the job keeps its place in both.
 */
function changeJob(own: Own, id: number, changes: Partial<WorkHistoryItem>) {
  const ofUser = usersIn(own).flatMap(({ workHistoryActive }) => workHistoryActive ?? []);
  for (const job of [...Object.values(own.workHistory), ...ofUser]) {
    if (job.id === id) Object.assign(job, changes);
  }
}
