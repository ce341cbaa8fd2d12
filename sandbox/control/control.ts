import express, { Router } from "express";
import { Refusal } from "../Refusal";
import { accept, findShift } from "../world/shifts";
import { type Fault, PASSWORD, type Report, type World } from "../world/world";
import { DOWNTOWN } from "./device";
import { linksFor, noticesFor } from "./notices";

/** Makes things happen that no tap in an app can. The page uses it, and so do the journeys. */
export function control(world: World) {
  const router = Router();

  const personOf = (email: unknown) => {
    const person = [...world.workers, ...world.orgUsers].find((one) => one.email === email);
    if (!person) throw new Refusal(404, `Nobody here is called ${email}.`);
    return person;
  };

  router.use("/sandbox", express.static("sandbox/control/page"));

  router.get("/control", (_request, response) => {
    const { startedAt, workers, orgUsers, experiments, faults, requests } = world;
    const gigs = openGigs();
    const devices = [...world.devices];
    response.json({ startedAt, workers, orgUsers, gigs, experiments, faults, requests, devices });
  });

  /** What the outside can send to an app. */
  router.get("/control/outside/:app", (request, response) => {
    const app = request.params.app === "worker" ? "worker" : "business";
    const places = world.locations.map(
      ({ name, locationLatitude: lat, locationLongitude: lng }) => ({ name, lat, lng }),
    );
    places.unshift({ name: "Downtown", ...DOWNTOWN });
    response.json({ notices: noticesFor(world, app), links: linksFor(world, app), places });
  });

  router.get("/control/messages", (_request, response) => {
    response.json(world.messages);
  });

  function openGigs() {
    const now = new Date().toISOString();
    return world.shifts
      .filter(({ startsAt, status }) => status === "OPEN" && startsAt > now)
      .sort((one, other) => one.startsAt.localeCompare(other.startsAt))
      .slice(0, 8)
      .map(({ id, roleName, locationName, startsAt }) => ({
        id,
        title: `${roleName}, ${locationName}`,
        startsAt,
      }));
  }

  /** Somebody is faster than the worker who looks at the gig. */
  router.post("/control/take-gig", (request, response) => {
    const { email, gigId } = request.body;
    accept(findShift(world, gigId), personOf(email).id);
    response.json({});
  });

  /** Opens the app of this person, signed in. */
  router.get("/control/sign-in", (request, response) => {
    const { email } = personOf(request.query.email);
    const app = world.workers.some((worker) => worker.email === email) ? "worker" : "business";
    const credentials = new URLSearchParams({ email, password: PASSWORD });
    response.redirect(`/${app}/?${credentials}`);
  });

  router.post("/control/end-session", (request, response) => {
    const { id } = personOf(request.body.email);
    for (const [key, session] of world.sessions) {
      if (session.userId === id) world.sessions.delete(key);
    }
    response.json({});
  });

  router.post("/control/accept-terms", (request, response) => {
    const { email, accepted } = request.body;
    personOf(email).termsAccepted = Boolean(accepted);
    response.json({});
  });

  router.post("/control/approve", (request, response) => {
    const { email, approved } = request.body;
    const worker = world.workers.find((one) => one.email === email)?.worker;
    if (!worker) throw new Refusal(404, `${email} is no worker.`);
    worker.approved = Boolean(approved);
    response.json({});
  });

  router.post("/control/ban-from-feed", (request, response) => {
    const { email, banned } = request.body;
    Object.assign(personOf(email), { isFeedBanned: Boolean(banned) });
    response.json({});
  });

  router.post("/control/experiment", (request, response) => {
    const { name, property, value } = request.body;
    world.experiments[name] = { ...world.experiments[name], [property]: value };
    response.json({});
  });

  router.post("/control/fault", (request, response) => {
    world.faults.push(request.body as Fault);
    response.json({});
  });

  /** What the apps would tell the reporting services. */
  router
    .route("/control/reports")
    .get((_request, response) => {
      response.json(world.reports);
    })
    .post((request, response) => {
      world.reports.push(...(request.body as Report[]));
      world.reports.splice(0, world.reports.length - 500);
      response.json({});
    });

  return router;
}
