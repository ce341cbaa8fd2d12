import { Router } from "express";
import { listOf } from "../../query";
import { Refusal } from "../../Refusal";
import { everybody, isCalled } from "../../world/social/people";
import type { World } from "../../world/world";
import { sessionOf } from "../sessions";
import { countedPageOf } from "./connections";

/** What members can read of each other. */
export function members(world: World) {
  const router = Router();

  router.get("/users/profiles", (request, response) => {
    const ids = listOf(request.query.id).map(Number);
    const wanted = everybody(world).filter(({ id }) => ids.includes(id));
    response.json(wanted.map((user) => ({ user })));
  });

  router.get("/users/search", (request, response) => {
    const { userId } = sessionOf(response);
    const { name = "", businessName = "" } = request.query;
    const business = String(businessName).toLowerCase();
    const found = everybody(world).filter(
      (one) =>
        one.id !== userId &&
        isCalled(one, name) &&
        (one.headline ?? "").toLowerCase().includes(business),
    );
    response.json(countedPageOf(found, request.query));
  });

  /** The parts that `include` can add, under the names of a user's fields. */
  const parts = {
    work_history: "workHistory",
    kelvo_experience: "kelvoExperience",
    user_skill: "userSkills",
  } as const;

  router.get("/users/:id/profile", (request, response) => {
    const id = Number(request.params.id);
    const member = everybody(world).find((one) => one.id === id);
    if (!member) throw new Refusal(404, "There is no such member.");
    const worker = world.workers.find((one) => one.id === id);
    const include = listOf(request.query.include);
    const more = Object.entries(parts)
      .filter(([part]) => include.includes(part))
      .map(([, field]) => [field, worker?.[field]]);
    const approvedRoles = worker?.userRoles?.map(({ role }) => role);
    response.json({
      user: {
        ...member,
        ...Object.fromEntries(more),
        ...(include.includes("approved_roles") && { approvedRoles }),
      },
    });
  });

  return router;
}
