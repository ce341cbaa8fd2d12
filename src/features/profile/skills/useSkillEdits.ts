/*
 * Holds a worker's changes to their skills on the device until they save. The list on screen is
 * worked out in each render: the stored skills without the removed ones, then the added ones.
 * Saving deletes first, then sends the whole list, and then reads the worker again. Both requests
 * go through `carryOut` with a check built by `theyHave`, which compares the wanted result with
 * what the servers hold.
 */
import { useState } from "react";
import { memberProfileAnalytics } from "#/analytics/memberProfileAnalytics";
import { addSkills, keyOf, readSkills, type ShownSkill, skillsOf } from "#/domain/profile/skills";
import type { UserSkill } from "#/domain/records/user";
import { isSuccess } from "#/state/api/call";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import type { PendingSkill } from "#/state/worker/account/skills";
import { WorkerActions } from "#/state/worker/actions";
import { useAct } from "#/ui/hooks/useAct";
import { useSkillTypes } from "./useSkillTypes";

/** The worker's skills with what they have changed. `goOn` follows once the servers have them all. */
export function useSkillEdits(goOn: () => void) {
  const dispatch = useAppDispatch();
  const types = useSkillTypes();
  const stored = useWorkerState((state) => ownUser(state)?.userSkills);
  const [added, setAdded] = useState<ShownSkill[]>([]);
  /** Also what is back since: first the removed ones go, and then the whole list is sent. */
  const [removed, setRemoved] = useState<PendingSkill[]>([]);
  // Removal touches stored skills only, and additions come after it. With 3 and 8 stored, removing
  // 3 and adding it again leaves 8 here and puts 3 back through `added`, although its key still
  // stands in `removed`.
  const kept = skillsOf(stored, types).filter((skill) => !removed.includes(keyOf(skill)));
  const skills = addSkills(kept, added);

  const save = useAct(
    async () => {
      const wanted = skills.map(keyOf);
      // Holds when none of the removed keys is left. With nothing removed, `some` is false for an
      // empty list and the check holds for any answer.
      const areGone = theyHave((held) => !removed.some((key) => held.includes(key)));
      const gone = await dispatch(carryOut(WorkerActions.deleteSkills(removed), areGone));
      // A failed deletion stops the save before the list is sent. `added` and `removed` stay as
      // they are, so the worker can save again.
      if (!isSuccess(gone)) return gone;
      const areThere = theyHave((held) => wanted.every((key) => held.includes(key)));
      // Has to follow the deletion: a skill that was removed and added again is deleted above and
      // comes back with this list.
      const saved = await dispatch(carryOut(WorkerActions.setSkills(wanted), areThere));
      // The profile draws them from the worker's own record.
      if (isSuccess(saved)) await dispatch(WorkerActions.getMe());
      // The outcome is that of the list alone; a failed reading of the worker does not turn a
      // finished save into a failure.
      return saved;
    },
    () => {
      memberProfileAnalytics.memberProfileSkillSaved();
      goOn();
    },
  );

  return {
    skills,
    save,
    addKnown(skill: ShownSkill) {
      setAdded((last) => addSkills(last, [skill]));
      memberProfileAnalytics.memberProfileKelvoDefinedSkillAdded(skill.name);
    },
    addTyped(text: string) {
      // One text can yield several skills, and they are added and reported together.
      const typed = readSkills(text, types);
      setAdded((last) => addSkills(last, typed));
      memberProfileAnalytics.memberProfileUserDefinedSkillAdded(
        typed.map(({ name }) => name.toUpperCase()),
      );
    },
    remove(skill: ShownSkill) {
      const key = keyOf(skill);
      setAdded((last) => last.filter((one) => keyOf(one) !== key));
      // Taking the key out before appending it keeps each key in the list once.
      setRemoved((last) => [...last.filter((one) => one !== key), key]);
      if (skill.id === null) {
        memberProfileAnalytics.memberProfileUserDefinedSkillRemoved(skill.name);
      } else {
        memberProfileAnalytics.memberProfileKelvoDefinedSkillRemoved(skill.name);
      }
    },
  };
}

/**
 * These keys are compared with those of `keyOf`, so both must be formed alike: the id of a known
 * skill, or else the worker's own words. A missing list counts as no skills.
 */
const keysOf = (skills: readonly UserSkill[] | null | undefined) =>
  (skills ?? []).map(({ skillId, otherSkill }) => skillId ?? otherSkill ?? "");

/**
 * Builds a check that asks for the worker again and hands the keys they hold to `isSo`. `result`
 * is the id under which the answer files that worker.
 */
const theyHave = (isSo: (held: PendingSkill[]) => boolean) =>
  whether(WorkerActions.getMe(), ({ entities, result }) =>
    isSo(keysOf(entities.user?.[result]?.userSkills)),
  );
