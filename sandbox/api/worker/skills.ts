/*
 * Adds and removes the skills of the signed-in Pro. The app sends one mixed list in which a number
 * is the id of a known skill and a text is a Pro's own word. Both are compared through nameOf with
 * what is stored.
 */
import { Router } from "express";
import type { UserSkill } from "#/domain/records/user";
import type { World } from "../../world/world";
import { workerOf } from "./workerOf";

/** What a Pro says they can do: ids of known skills, and words of their own. */
export function skills(world: World) {
  const router = Router();
  type Named = number | string;
  // One of the two fields is null, and the other serves as the name.
  const nameOf = ({ skillId, otherSkill }: UserSkill) => skillId ?? otherSkill;

  router
    .route("/me/skills")
    .post((request, response) => {
      const user = workerOf(world, response);
      const held = user.userSkills ?? [];
      // Skills already held are skipped. The comparison is strict, so the number 12 and the text
      // "12" are different skills.
      const added = (request.body.pendingSkills as Named[])
        .filter((name) => !held.some((skill) => nameOf(skill) === name))
        .map((name) =>
          typeof name === "number"
            ? { skillId: name, otherSkill: null }
            : { skillId: null, otherSkill: name },
        );
      user.userSkills = [...held, ...added];
      response.json({});
    })
    .delete((request, response) => {
      const user = workerOf(world, response);
      const removed: unknown[] = request.body.pendingSkills;
      // A Pro without a list keeps none.
      user.userSkills = user.userSkills?.filter((skill) => !removed.includes(nameOf(skill)));
      response.json({});
    });

  return router;
}
