/*
 * Builds the routes for finding a full-time position and following an interview for it. A position
 * carries its free interview times; accepting one removes it there and adds an interview to the
 * shared list, where it belongs to one user. The later steps find that interview through
 * findInterview and change it in place, so the lists show the new state at once.
 */
import { Router } from "express";
import { listOf, pageOf } from "../../query";
import { Refusal } from "../../Refusal";
import { nextId } from "../../world/nextId";
import { milesTo } from "../../world/ways";
import type { World } from "../../world/world";
import { sessionOf } from "../sessions";

/** Full-time jobs: openings, and interviews for them. */
export function hiring(world: World) {
  const router = Router();
  const { positions, interviews } = world.hiring;

  router.get("/me/positions", (request, response) => {
    const { distance, lat, lng } = request.query;
    // Missing coordinates become NaN. Without a distance this doesn't matter, because milesTo
    // isn't called then.
    const from = { lat: Number(lat), lng: Number(lng) };
    const near = positions.filter(
      ({ location }) => !distance || milesTo(location, from) <= Number(distance),
    );
    // Ten at once, however many were asked for.
    response.json({ count: near.length, rows: pageOf(near, request.query).slice(0, 10) });
  });

  router.get("/me/positions/:id", (request, response) => {
    const position = positions.find(({ id }) => id === Number(request.params.id));
    if (!position) throw new Refusal(404, "This position is no longer open.");
    response.json(position);
  });

  router.get("/me/interviews", (request, response) => {
    const { userId } = sessionOf(response);
    const { state, role, expectedHours } = request.query;
    // A filter that wasn't asked for lets everything pass. Values are compared as text, since a
    // query holds text: a role of 110 matches a list with "110".
    const isAsked = (value: unknown, asked: unknown) =>
      asked === undefined || listOf(asked).includes(String(value));
    // Taken once, so that all interviews are measured against the same moment. Comparing as text
    // follows the order of time as long as startsAt has the same ISO form in UTC.
    const now = new Date().toISOString();
    // Canceled interviews are inactive and drop out. Any state narrows the rest to interviews that
    // have begun and still wait for the candidate's review.
    const own = interviews
      .filter((one) => one.userId === userId && one.active)
      .filter(({ position }) => isAsked(position?.role, role))
      .filter(({ position }) => isAsked(position?.expectedHours, expectedHours))
      .filter((one) => !state || (one.startsAt < now && !one.candidateReviewedAt));
    response.json({ count: own.length, rows: pageOf(own, request.query) });
  });

  function findInterview(userId: number, id: string) {
    // The user has to match as well as the id, so someone else's interview gives the same 404 as
    // an unknown one.
    const interview = interviews.find((one) => one.id === Number(id) && one.userId === userId);
    if (!interview) throw new Refusal(404, "There is no such interview.");
    return interview;
  }

  router.get("/me/interviews/:id", (request, response) => {
    response.json(findInterview(sessionOf(response).userId, request.params.id));
  });

  router.post("/me/interviews/:slotId/accept", (request, response) => {
    const slotId = Number(request.params.slotId);
    const isFree = ({ id }: { id: number }) => id === slotId;
    // The request names just the time, so the position is found by searching the free times of all
    // positions. Some have no such list.
    const position = positions.find((one) => one.availableInterviews?.some(isFree));
    const slot = position?.availableInterviews?.find(isFree);
    if (!position || !slot) throw new Refusal(403, "This time has just been taken.");
    // The time is removed in the same synchronous run that found it. A second request for it finds
    // no slot and gets the 403.
    position.availableInterviews = position.availableInterviews?.filter((one) => one !== slot);
    // The slot is spread first so that the new interview id replaces the slot's id. The position
    // is the stored object itself, not a copy.
    const interview = {
      ...slot,
      id: nextId(world, "interview"),
      userId: sessionOf(response).userId,
      status: "ACCEPTED",
      active: true,
      candidateReviewedAt: null,
      position,
      location: position.location,
      contact: position.contact,
    };
    interviews.push(interview);
    response.json(interview);
  });

  router.post("/me/interviews/:id/review", (request, response) => {
    const interview = findInterview(sessionOf(response).userId, request.params.id);
    // The time of the review doubles as the mark that there was one, so it must be set for the
    // second attempt to be refused.
    if (interview.candidateReviewedAt) throw new Refusal(403, "You rated this interview already.");
    interview.candidateReviewedAt = new Date().toISOString();
    world.hiring.reviews.push(request.body);
    response.json({});
  });

  // Each key is the last part of a path, and each function returns the fields to overwrite. Cancel
  // also clears active, which hides the interview from the list while its own route still finds
  // it.
  const changes = {
    cancel: () => ({ status: "CANCELED", active: false }),
    confirm: () => ({ confirmedAt: new Date().toISOString() }),
    clock_in: (occurredAt: string) => ({ clockedInAt: occurredAt }),
    clock_out: (occurredAt: string) => ({ clockedOutAt: occurredAt }),
  };
  for (const [name, change] of Object.entries(changes)) {
    router.post(`/me/interviews/:id/${name}`, (request, response) => {
      const interview = findInterview(sessionOf(response).userId, request.params.id);
      // Object.assign changes the stored interview and returns it, so the reply shows the result.
      // Cancel and confirm ignore the argument.
      response.json(Object.assign(interview, change(request.body?.occurredAt)));
    });
  }

  return router;
}
