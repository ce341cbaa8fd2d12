/*
 * Takes the steps between an application and the first gig that the worker can't take alone: the
 * signature is confirmed, the staff archive or reopen the application, and references answer their
 * survey. The list of applications supplies the emails and reference ids that the other routes
 * need. All of them write to the workers and archive reasons of the world.
 */
import { Router } from "express";
import { ArchiveStatus } from "#/domain/constants/signUp";
import { DAY } from "#/domain/time/instant";
import { Refusal } from "../../Refusal";
import type { World } from "../../world/world";
import type { Feature } from "../feature";

/** What others do on the way from an application to the first gig. */
function routes(world: World) {
  const router = Router();

  /** The e-signature service tells the servers. */
  router.post("/signed/:id", (request, response) => {
    // Parameters of a path are strings, while ids are numbers.
    const user = world.workers.find(({ id }) => id === Number(request.params.id));
    if (!user) throw new Refusal(404, "There is no such worker.");
    user.worker = { ...user.worker, w9Verified: true };
    response.json({});
  });

  /** The staff return an application, or open it again with the status 0. */
  router.post("/archive", (request, response) => {
    const { email, status, daysAgo = 0 } = request.body;
    const user = world.workers.find((one) => one.email === email);
    if (!user) throw new Refusal(404, `${email} is no worker.`);
    // Status 0 becomes null here, which opens the application again. The entry below is still
    // written, with 0 as its status.
    user.worker = { ...user.worker, archivedId: status || null };
    // Replaces the earlier reason of this user. With daysAgo 3 it counts as made three days before
    // now.
    world.pros.archiveReasons[user.id] = {
      archive_status: status,
      created_at: new Date(Date.now() - daysAgo * DAY).toISOString(),
    };
    response.json({});
  });

  // A function, so that each request sees the workers as they are now. It returns the stored
  // objects themselves, which lets the survey route change them in place.
  const references = () => world.workers.flatMap(({ userReferences }) => userReferences ?? []);

  router.get("/applications", (_request, response) => {
    // Applicants are those with a worker record that isn't approved yet. Someone who was never
    // archived has no reason to spread, which adds no fields.
    response.json({
      statuses: ArchiveStatus,
      applicants: world.workers.flatMap(({ id, firstName, email, worker }) =>
        worker && !worker.approved ? { firstName, email, ...world.pros.archiveReasons[id] } : [],
      ),
      references: references().filter(({ surveyReceived }) => !surveyReceived),
    });
  });

  router.post("/survey/:id", (request, response) => {
    const reference = references().find(({ id }) => id === Number(request.params.id));
    if (!reference) throw new Refusal(404, "There is no such reference.");
    Object.assign(reference, {
      surveyReceived: true,
      surveyResponse: "Always on time.",
      isGood: true,
    });
    response.json({});
  });

  return router;
}

export const onboarding: Feature = { routes };
