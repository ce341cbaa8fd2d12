/*
 * Lists held and open gigs, and changes them from outside the worker's app: another person takes
 * one, its time moves, or its reminder goes out. The lists carry the ids that the other routes
 * expect as gigId, and findShift turns such an id back into the shift. The notices show a worker
 * one gig that is on offer to them and one that somebody else holds.
 */
import { Router } from "express";
import { MINUTE } from "#/domain/time/instant";
import type { WorldShift } from "../../world/records/shift";
import { accept, codesOf, dayOf, findShift, move, remind } from "../../world/shifts";
import { firstNameOf } from "../../world/social/people";
import { openGigsFor } from "../../world/worker/openGigs";
import type { World } from "../../world/world";
import type { Feature } from "../feature";
import { findPerson } from "../findPerson";
import { shiftNotice } from "../shiftNotice";

const titleOf = ({ roleName, locationName }: WorldShift) => `${roleName}, ${locationName}`;

/** Leads the gigs that Pros hold through their day: it comes at once, with its reminder and codes. */
function routes(world: World) {
  const router = Router();

  function dayOfGig(shift: WorldShift) {
    const { id, startsAt, endsAt, clockedInAt, remindedAt } = shift;
    // The codes are null unless the shift requires them; otherwise they are looked up by
    // organization and day, not by shift.
    return {
      id,
      title: titleOf(shift),
      holder: firstNameOf(world, shift.acceptedShiftOfferUserId),
      startsAt,
      endsAt,
      clockedInAt,
      remindedAt,
      codes: shift.startEndCodeRequired ? codesOf(shift.organizationId, dayOf(shift)) : null,
    };
  }

  // Compares the times as text, which matches their order in time as long as all are ISO strings
  // of the same form and zone.
  const theNextFirst = (one: WorldShift, other: WorldShift) =>
    one.startsAt.localeCompare(other.startsAt);

  router.get("/gig-days", (_request, response) => {
    const held = world.shifts.filter(({ status }) => status === "FILLED");
    // The sort works in place, but on the new array from filter, so the order of world.shifts
    // stays as it is.
    response.json(held.sort(theNextFirst).map(dayOfGig));
  });

  router.get("/open-gigs", (_request, response) => {
    const now = new Date().toISOString();
    // A gig that has already started is left out even if it is still open.
    const open = world.shifts.filter(({ startsAt, status }) => status === "OPEN" && startsAt > now);
    const next = open.sort(theNextFirst).slice(0, 8);
    response.json(
      next.map((shift) => ({ id: shift.id, title: titleOf(shift), startsAt: shift.startsAt })),
    );
  });

  /** Somebody is faster than the worker who looks at the gig. */
  router.post("/take-gig", (request, response) => {
    const { email, gigId } = request.body;
    accept(findShift(world, gigId), findPerson(world, email).id);
    response.json({});
  });

  /** So that it starts, or ends, in so many minutes. They can be negative. */
  router.post("/move-gig", (request, response) => {
    const { gigId, startsIn, endsIn } = request.body;
    const shift = findShift(world, gigId);
    // What move receives is a difference in milliseconds, not a time. At 12:00, startsIn 10 for a
    // gig that starts at 15:00 gives 12:10 minus 15:00, so -170 minutes. If both fields are sent,
    // endsIn wins and the distance is measured from the end.
    const [minutes, time] =
      endsIn === undefined ? [startsIn, shift.startsAt] : [endsIn, shift.endsAt];
    move(shift, Date.now() + minutes * MINUTE - Date.parse(time));
    response.json({});
  });

  router.post("/remind", (request, response) => {
    remind(findShift(world, request.body.gigId));
    response.json({});
  });

  return router;
}

export const gigs: Feature = {
  routes,
  notices(world, app, userId) {
    if (app === "business") return [];
    // Held by somebody, but not by this user: an open gig and the user's own both fail the test.
    const isGone = ({ acceptedShiftOfferUserId: holder }: WorldShift) =>
      Boolean(holder) && holder !== userId;
    const worker = world.workers.find(({ id }) => id === userId);
    // A userId that belongs to no worker leaves this empty, so no shift passes the test for "New
    // gig".
    const offered = worker ? openGigsFor(world, worker) : [];
    return [
      ...shiftNotice(world, "Gig", "New gig", (shift) => offered.includes(shift)),
      ...shiftNotice(world, "Gig that is gone", "New gig", isGone),
    ];
  },
  links: (_world, app) => (app === "worker" ? ["offers?roles=110"] : []),
};
