/*
 * Signs people in and out and answers with the record of whoever is signed in. The client that a
 * request comes from decides whether that person is looked up among the workers or the users of
 * businesses. Signing in and asking for "me" both end in meOf, so the two answers have the same
 * shape for the same expand query.
 */
import { Router } from "express";
import type { OrgUser } from "#/domain/records/organization";
import type { User } from "#/domain/records/user";
import { Refusal } from "../Refusal";
import { PASSWORD } from "../world/people";
import type { Client, World } from "../world/world";
import { clientOf, requireSession, startSession } from "./sessions";

/** Signing in and out, and "me": a worker to one app, the user of a business to the other. */
export function account(world: World) {
  const router = Router();

  router.post("/login", (request, response) => {
    const client = clientOf(request);
    const { email = "", password } = request.body ?? {};
    const people = client === "work-app" ? world.workers : world.orgUsers;
    // Only the typed email is lowercased, so a stored one must already be lowercase to be found.
    const person = people.find((one) => one.email === String(email).toLowerCase());
    if (!person || password !== PASSWORD) throw new Refusal(401, "Wrong email or password.");
    startSession(world, client, person.id, response);
    response.json(meOf(world, client, person.id, request.query.expand));
  });

  router.post("/logout", (request, response) => {
    const { id } = requireSession(world, request, response);
    world.sessions.delete(id);
    // The headers come off after requireSession has had the response, so the answer to signing out
    // carries neither.
    response.removeHeader("Authorization");
    response.removeHeader("Set-Cookie");
    response.json({});
  });

  router.get("/me", (request, response) => {
    const { client, userId } = requireSession(world, request, response);
    response.json(meOf(world, client, userId, request.query.expand));
  });

  return router;
}

function meOf(world: World, client: Client, userId: number, expand: unknown = []) {
  // One expand arrives as a string and repeated ones as an array; "equipment" and ["equipment"]
  // both end up as ["equipment"], and a missing one as [].
  const expansions = [expand].flat().map(String);
  if (client === "work-app") {
    const worker = world.workers.find(({ id }) => id === userId);
    return worker && expandedWorker(worker, expansions);
  }
  const user = world.orgUsers.find(({ id }) => id === userId);
  return user && expandedOrgUser(world, user, expansions);
}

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
function expandedWorker(user: User, expansions: string[]) {
  // Worked out for each answer, not stored; without a work history it is undefined and drops out
  // of the JSON.
  const full = { ...user, workHistoryActive: user.workHistory?.filter(({ active }) => active) };
  const asked = Object.entries(full).filter(
    ([field]) => !EXPANSIONS.includes(field) || expansions.includes(field),
  );
  return Object.fromEntries(asked);
}

function expandedOrgUser(world: World, user: OrgUser, expansions: string[]) {
  const { organizations: ids = [], ...plain } = user;
  // Asking for "organizations.locations" alone adds nothing, because the locations hang on
  // organizations that are only built when "organizations" is asked for too.
  if (!expansions.includes("organizations")) return plain;
  const organizations = world.organizations
    .filter(({ id }) => ids.includes(id))
    .map((organization) => ({
      ...organization,
      ...(expansions.includes("organizations.locations") && {
        locations: world.locations.filter((one) => one.organizationId === organization.id),
      }),
    }));
  return { ...plain, organizations };
}
