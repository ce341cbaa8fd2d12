/*
 * Builds the routes that inspect the world and change it from outside the apps: signing people in
 * or out, approving them, and setting experiments and faults. Most of them find a person by email
 * and write straight to the shared world, so the next request from an app meets the change. Routes
 * from the features modules and for outside pages are added first and so are tried first.
 */
import { Router } from "express";
import type { ExperimentName, ExperimentProperty } from "#/domain/constants/experiments";
import { Refusal } from "../Refusal";
import { describePeople } from "../seeds/people";
import type { Fault, Report } from "../world/records/servers";
import { types } from "../world/vocabulary";
import { newPro } from "../world/worker/workers";
import { PASSWORD, type World } from "../world/world";
import * as features from "./features";
import { findPerson } from "./findPerson";
import { outsideOf } from "./outside";

type Experiment = { name: ExperimentName; property: ExperimentProperty; value: unknown };

/** Makes things happen that no tap in an app can. The page uses it, and so do the journeys. */
export function control(world: World) {
  const router = Router();

  // The features are taken from the module's exports, and those without routes are skipped.
  for (const { routes } of Object.values(features)) if (routes) router.use(routes(world));
  router.use(outsideOf(world));

  router.get("/", (_request, response) => {
    const { startedAt, workers, orgUsers, experiments, faults, requests } = world;
    // The spread makes an array of the devices, which JSON can show entry by entry.
    const devices = [...world.devices];
    response.json({ startedAt, workers, orgUsers, experiments, faults, requests, devices });
  });

  /** Who can sign in. */
  router.get("/people", (_request, response) => {
    response.json(describePeople());
  });

  router.get("/messages", (_request, response) => {
    response.json(world.messages);
  });

  /** Opens the app of this person, signed in. With `applying` it shows where their application stands. */
  router.get("/sign-in", (request, response) => {
    const { applying } = request.query;
    const { email } = findPerson(world, request.query.email);
    // An email that belongs to no worker is taken to be a business user, as findPerson has already
    // looked the person up.
    const app = world.workers.some((worker) => worker.email === email) ? "worker" : "business";
    // Without applying, the spread adds nothing and the parameter is left out. URLSearchParams
    // also escapes the values, so a plus sign in an email survives the redirect.
    const credentials = new URLSearchParams({
      email,
      password: PASSWORD,
      ...(applying && { applying: "true" }),
    });
    response.redirect(`/${app}/?${credentials}`);
  });

  router.post("/end-session", (request, response) => {
    const { id } = findPerson(world, request.body.email);
    // A person can have several sessions, for instance one per device, and all of them end.
    // Deleting from a Map while looping over it is allowed.
    for (const [key, session] of world.sessions) {
      if (session.userId === id) world.sessions.delete(key);
    }
    response.json({});
  });

  router.post("/accept-terms", (request, response) => {
    const { email, accepted } = request.body;
    // Boolean makes true of any text that isn't empty, even "false", so the body should hold a
    // real true or false.
    findPerson(world, email).termsAccepted = Boolean(accepted);
    response.json({});
  });

  router.post("/approve", (request, response) => {
    const { email, approved } = request.body;
    // The search covers workers alone, because business users can't be approved.
    const user = world.workers.find((one) => one.email === email);
    if (!user) throw new Refusal(404, `${email} is no worker.`);
    // The short sign-up leaves this record out, and asks for no role. Without one there would be no gigs.
    user.worker = { ...newPro, ...user.worker, approved: Boolean(approved) };
    // Roles already held stay, then the wished ones are used, then all roles of the vocabulary. An
    // empty list counts as held, because ??= replaces just null and undefined. Taking the approval
    // back leaves the roles alone.
    if (approved) {
      user.userRoles ??= user.userRolesDesired ?? types.Role.map(({ value }) => ({ role: value }));
    }
    response.json({});
  });

  router.post("/experiment", (request, response) => {
    const { name, property, value }: Experiment = request.body;
    // The other properties of the experiment are kept: setting one property to 5 doesn't clear a
    // second one set earlier.
    world.experiments[name] = { ...world.experiments[name], [property]: value };
    response.json({});
  });

  router.post("/fault", (request, response) => {
    // Faults add up: a new one joins those already set and replaces none.
    world.faults.push(request.body as Fault);
    response.json({});
  });

  /** What the apps would tell the reporting services. */
  router
    .route("/reports")
    .get((_request, response) => {
      response.json(world.reports);
    })
    .post((request, response) => {
      world.reports.push(...(request.body as Report[]));
      // Keeps the latest 500 reports. With 520, the 20 oldest go; with 480 the count is -20, which
      // splice treats as 0, so nothing is removed.
      world.reports.splice(0, world.reports.length - 500);
      response.json({});
    });

  return router;
}
