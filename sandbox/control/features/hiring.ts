/*
 * Moves interviews through their life and takes away free times and whole positions, as if others
 * had acted. The routes hold on to the interviews and positions arrays of the world from the
 * start, so changes must be made inside these arrays to be seen elsewhere. The worker app also
 * gets a marketing notice and links from here.
 */
import { Router } from "express";
import { MINUTE } from "#/domain/time/instant";
import { Refusal } from "../../Refusal";
import type { World } from "../../world/world";
import { type Feature, LINK_HOST } from "../feature";

/** What becomes of interviews without the worker. */
function routes({ hiring: { interviews, positions } }: World) {
  const router = Router();
  const find = (id: number) => {
    // The comparison is strict, so the id must come as a number in the body: "3" finds nothing and
    // is refused.
    const interview = interviews.find((one) => one.id === id);
    if (!interview) throw new Refusal(404, "There is no such interview.");
    return interview;
  };

  router.get("/interviews", (_request, response) => {
    // Judged by the end, so an interview that is under way still counts as ahead.
    const ahead = interviews.filter(
      ({ active, endsAt }) => active && endsAt > new Date().toISOString(),
    );
    response.json({ ahead, positions: positions.slice(0, 5) });
  });

  // Gives an interview a length of 30 minutes, whatever it had before.
  const beginAt = (begun: number) => ({
    startsAt: new Date(begun).toISOString(),
    endsAt: new Date(begun + 30 * MINUTE).toISOString(),
  });

  /** Its time comes: it has just begun. */
  router.post("/begin-interview", (request, response) => {
    // Started one minute ago, it has 29 minutes left.
    Object.assign(find(request.body.id), beginAt(Date.now() - MINUTE));
    response.json({});
  });

  router.post("/end-interview", (request, response) => {
    // Started 31 minutes ago, it ended one minute ago. That takes it off the list of those ahead,
    // though active stays untouched.
    Object.assign(find(request.body.id), beginAt(Date.now() - 31 * MINUTE));
    response.json({});
  });

  router.post("/cancel-interview", (request, response) => {
    Object.assign(find(request.body.id), { status: "CANCELED", active: false });
    response.json({});
  });

  /** Somebody else books the first free time. */
  router.post("/take-slot", (request, response) => {
    const position = positions.find(({ id }) => id === request.body.positionId);
    // Sorts a copy, since the stored slots may be in any order. Of 10:00, 09:00 and 11:00, the
    // 09:00 slot goes and the other two are stored in order. An unknown position changes nothing,
    // and an empty list stays empty.
    const slots = [...(position?.availableInterviews ?? [])].sort((one, other) =>
      one.startsAt.localeCompare(other.startsAt),
    );
    if (position) position.availableInterviews = slots.slice(1);
    response.json({});
  });

  router.post("/close-position", (request, response) => {
    const index = positions.findIndex(({ id }) => id === request.body.positionId);
    // Without this check an unknown id would give -1, and splice would then remove the last
    // position. Splicing keeps the array itself, which the other routes share.
    if (index >= 0) positions.splice(index, 1);
    response.json({});
  });

  return router;
}

export const hiring: Feature = {
  routes,
  notices: (_world, app) =>
    app === "worker"
      ? [
          {
            name: "Marketing",
            text: "New jobs are waiting for you.",
            data: { type: "BRAZE", ab_uri: `${LINK_HOST}/hiring` },
          },
        ]
      : [],
  // With no positions left, just the first link remains.
  links: ({ hiring: { positions } }, app) =>
    app === "worker"
      ? [
          "hiring?tab=1",
          ...positions.slice(0, 1).map(({ id }) => `position_details?position_id=${id}`),
        ]
      : [],
};
