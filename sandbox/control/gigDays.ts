/*
 * Lists the filled shifts in order of their start, moves one in time and sends its reminder. The
 * paths here carry the "/control" prefix themselves. A caller takes an id from the list and sends
 * it back as gigId, which findShift resolves.
 */
import { Router } from "express";
import { MINUTE } from "#/domain/time/instant";
import { codesOf, dayOf, findShift, move, remind, type WorldShift } from "../world/shifts";
import { everybody } from "../world/social/people";
import type { World } from "../world/world";

/** Leads the gigs that Pros hold through their day: it comes at once, with its reminder and codes. */
export function gigDays(world: World) {
  const router = Router();

  function dayOfGig(shift: WorldShift) {
    const { id, roleName, locationName, acceptedShiftOfferUserId: holder } = shift;
    const { startsAt, endsAt, clockedInAt, remindedAt } = shift;
    // If nobody matches the holder's id, holder is undefined and drops out of the JSON. The codes,
    // by contrast, are an explicit null when the shift doesn't require them.
    return {
      id,
      title: `${roleName}, ${locationName}`,
      holder: everybody(world).find((one) => one.id === holder)?.firstName,
      startsAt,
      endsAt,
      clockedInAt,
      remindedAt,
      codes: shift.startEndCodeRequired ? codesOf(shift.organizationId, dayOf(shift)) : null,
    };
  }

  router.get("/control/gig-days", (_request, response) => {
    const held = world.shifts.filter(({ status }) => status === "FILLED");
    // Sorting in place is harmless to world.shifts, since filter made a new array.
    held.sort((one, other) => one.startsAt.localeCompare(other.startsAt));
    response.json(held.map(dayOfGig));
  });

  /** So that it starts, or ends, in so many minutes. They can be negative. */
  router.post("/control/move-gig", (request, response) => {
    const { gigId, startsIn, endsIn } = request.body;
    const shift = findShift(world, gigId);
    // Picks the end of the shift as the reference point when endsIn is given, and its start
    // otherwise. The call below passes the distance from there: at 12:00, endsIn -5 for a shift
    // that ends at 14:00 gives 11:55 minus 14:00, so -125 minutes.
    const [minutes, time] =
      endsIn === undefined ? [startsIn, shift.startsAt] : [endsIn, shift.endsAt];
    move(shift, Date.now() + minutes * MINUTE - Date.parse(time));
    response.json({});
  });

  router.post("/control/remind", (request, response) => {
    remind(findShift(world, request.body.gigId));
    response.json({});
  });

  return router;
}
