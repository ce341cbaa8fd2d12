/*
 * Tells a client who is signed in and ends the session on request. meOf chooses the record by
 * client, a worker for the work app and an org user for the others, and then shapes it by the
 * expand query. Both shapes are built as new objects, so the stored user stays as it is.
 */
import { Router } from "express";
import type { User } from "#/domain/records/user";
import { listOf } from "../query";
import type { WorldOrgUser } from "../world/records/business";
import type { Client } from "../world/records/servers";
import { referralCodeOf } from "../world/social/people";
import { experienceOf } from "../world/worker/experience";
import type { World } from "../world/world";
import { sessionOf } from "./sessions";

/** Who is signed in, and the way out. */
export function me(world: World) {
  const router = Router();

  router.get("/me", (request, response) => {
    const { client, userId } = sessionOf(response);
    response.json(meOf(world, client, userId, request.query.expand));
  });

  router.post("/logout", (request, response) => {
    const { id, userId } = sessionOf(response);
    world.sessions.delete(id);
    // With removeDevices, every device of this user is forgotten, not just the one that signs out.
    // A Map allows entries to be deleted during the loop.
    for (const [token, owner] of world.devices) {
      if (request.body.removeDevices && owner === userId) world.devices.delete(token);
    }
    // Headers set earlier on this answer would otherwise hand the ended session back to the
    // client.
    response.removeHeader("Authorization");
    response.removeHeader("Set-Cookie");
    response.json({});
  });

  return router;
}

export function meOf(world: World, client: Client, userId: number, expand?: unknown) {
  const expansions = listOf(expand);
  if (client === "work-app") {
    const worker = world.workers.find(({ id }) => id === userId);
    return worker && expandedWorker(world, worker, expansions);
  }
  const user = world.orgUsers.find(({ id }) => id === userId);
  return user && expandedOrgUser(world, user, expansions);
}

/**
 * Only fields named here can be held back. A new field of the user is sent to every worker client
 * unless it is added to this list.
 */
const EXPANSIONS = [
  "worker",
  "userRolesDesired",
  "userRoles",
  "workerWorkRegions",
  "workHistory",
  "workHistoryActive",
  "userReferences",
  "equipment",
  "userSkills",
  "kelvoExperience",
];

/** What a request does not ask for is absent from the answer. */
function expandedWorker(world: World, user: User, expansions: string[]) {
  const full = {
    ...user,
    referralCode: referralCodeOf(user),
    workHistoryActive: user.workHistory?.filter(({ active }) => active),
    kelvoExperience: experienceOf(world, user.id),
  };
  // With expand set to "userRoles", that field and all unlisted ones stay, while workHistory and
  // the rest of the list are dropped.
  const asked = Object.entries(full).filter(
    ([field]) => !EXPANSIONS.includes(field) || expansions.includes(field),
  );
  return Object.fromEntries(asked);
}

function expandedOrgUser(world: World, user: WorldOrgUser, expansions: string[]) {
  // These fields are taken out of the top level. Title and termsAccepted return inside each
  // organization, while locationIds and workHistory are not sent.
  const { organizations: ids, title, termsAccepted, locationIds, workHistory, ...others } = user;
  const plain = { ...others, referralCode: referralCodeOf(user) };
  // Asking for "organizations.locations" alone adds nothing; "organizations" has to be asked for
  // as well.
  if (!expansions.includes("organizations")) return plain;
  const organizations = world.organizations
    .filter(({ id }) => ids?.includes(id))
    .map((organization) => ({
      ...organization,
      OrganizationUser: { title, termsAccepted },
      ...(expansions.includes("organizations.locations") && {
        locations: world.locations.filter((one) => one.organizationId === organization.id),
      }),
    }));
  return { ...plain, organizations };
}
