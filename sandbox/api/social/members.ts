/*
 * Lets members look each other up: several profiles by id, a search by name and business, and one
 * full profile. All three start from everybody, and the single profile adds details from the
 * worker or business records if the query asks for them.
 */
import { Router } from "express";
import { listOf } from "../../query";
import { Refusal } from "../../Refusal";
import { everybody, isCalled } from "../../world/social/people";
import { experienceOf } from "../../world/worker/experience";
import type { World } from "../../world/world";
import { sessionOf } from "../sessions";
import { countedPageOf } from "./connections";

/** What members can read of each other. */
export function members(world: World) {
  const router = Router();

  router.get("/users/profiles", (request, response) => {
    // Ids that nobody has are left out of the answer, and the order is that of everybody, not of
    // the query.
    const ids = listOf(request.query.id).map(Number);
    const wanted = everybody(world).filter(({ id }) => ids.includes(id));
    response.json(wanted.map((user) => ({ user })));
  });

  router.get("/users/search", (request, response) => {
    const { userId } = sessionOf(response);
    const { name = "", businessName = "" } = request.query;
    const business = String(businessName).toLowerCase();
    // The business is looked for anywhere in the headline, regardless of case, and not in the
    // shifts or the organization.
    const found = everybody(world).filter(
      (one) =>
        one.id !== userId &&
        isCalled(one, name) &&
        (one.headline ?? "").toLowerCase().includes(business),
    );
    response.json(countedPageOf(found, request.query));
  });

  router.get("/users/:id/profile", (request, response) => {
    const id = Number(request.params.id);
    const member = everybody(world).find((one) => one.id === id);
    if (!member) throw new Refusal(404, "There is no such member.");
    const worker = world.workers.find((one) => one.id === id);
    // For a member in neither list the empty object leaves workHistory undefined, and JSON drops
    // the field.
    const { workHistory } = worker ?? world.orgUsers.find((one) => one.id === id) ?? {};
    const include = listOf(request.query.include);
    // Parts that weren't asked for spread false, which adds nothing.
    response.json({
      user: {
        ...member,
        ...(include.includes("work_history") && { workHistory }),
        ...(include.includes("user_skill") && { userSkills: worker?.userSkills }),
        ...(include.includes("kelvo_experience") && { kelvoExperience: experienceOf(world, id) }),
        ...(include.includes("approved_roles") && {
          approvedRoles: worker?.userRoles?.map(({ role }) => role),
        }),
      },
    });
  });

  return router;
}
