/*
 * Builds the routes that take a Pro through a gig: finding it, confirming, clocking in and out,
 * and rating. They share the shift objects of the world, which the imported functions work on, and
 * mostly answer with the view that gigOf makes of a shift. The routes that read one shift or
 * change its waitlist look it up by id alone. Those that confirm, clock or rate go through heldBy
 * first, so a refusal comes before any change.
 */
import { Router } from "express";
import { milesTo } from "#/domain/places/milesTo";
import { Refusal } from "../../Refusal";
import { nextId } from "../../world/nextId";
import type { WorldShift } from "../../world/records/shift";
import { clockIn, clockOut, confirm, findShift, review, submitCode } from "../../world/shifts";
import { pointOf } from "../../world/ways";
import { gigOf } from "../../world/worker/gigView";
import type { World } from "../../world/world";
import { sessionOf } from "../sessions";

/** In miles. */
const AT_WORK = 1;

/** The gigs of a Pro, from the reminder to the review. */
export function gigs(world: World) {
  const router = Router();

  router.get("/me/shifts", (request, response) => {
    const { userId } = sessionOf(response);
    const { state, expand } = request.query;
    // The filters build a new array, so sorting it leaves the order of world.shifts alone. The
    // value of state isn't looked at: any text that isn't empty keeps just the FILLED shifts. The
    // start times are compared as text.
    const own = world.shifts
      .filter(({ acceptedShiftOfferUserId }) => acceptedShiftOfferUserId === userId)
      .filter(({ status }) => !state || status === "FILLED")
      .sort((one, other) => one.startsAt.localeCompare(other.startsAt));
    response.json(own.map((shift) => gigOf(world, shift, expand)));
  });

  router.get("/me/shifts/:id", (request, response) => {
    response.json(gigOf(world, findShift(world, request.params.id), request.query.expand));
  });

  router.get("/me/shifts/:id/memo", (request, response) => {
    response.json({ memo: findShift(world, request.params.id).shiftMemo ?? null });
  });

  router.get("/me/shifts/:id/contacts", (request, response) => {
    const { locationId } = findShift(world, request.params.id);
    // A contact belongs to a list of locations, so one person can appear for shifts at several
    // places. Those without a userId are reported under their own id.
    const contacts = world.sites.contacts.filter((one) => one.locationIds.includes(locationId));
    response.json(
      contacts.map(({ id, userId, firstName, lastName }) => ({
        userId: userId ?? id,
        firstName,
        lastName,
      })),
    );
  });

  router.put("/me/shifts/:id/waitlist/:change", (request, response) => {
    const { userId } = sessionOf(response);
    const shift = findShift(world, request.params.id);
    // Taking the user out first makes both changes repeatable. With [7, 9], adding 7 gives [9, 7],
    // so there is one entry, now at the end. Any change other than "add" removes the user.
    const others = shift.waitlist.filter((id) => id !== userId);
    shift.waitlist = request.params.change === "add" ? [...others, userId] : others;
    response.json({});
  });

  /** Everything below is only for the Pro who holds the gig. */
  const heldBy = (userId: number, id: string): WorldShift => {
    const shift = findShift(world, id);
    // A shift that nobody has accepted is refused here too, as its holder equals no user id.
    if (shift.acceptedShiftOfferUserId !== userId) throw new Refusal(403, "This is not your gig.");
    return shift;
  };

  router.post("/me/shifts/:id/confirm", (request, response) => {
    const shift = heldBy(sessionOf(response).userId, request.params.id);
    confirm(shift);
    response.json(gigOf(world, shift));
  });

  // Registers start_code and end_code. The kind goes on to submitCode, which tells the two apart
  // by it.
  for (const kind of ["start", "end"] as const) {
    router.post(`/me/shifts/:id/${kind}_code`, (request, response) => {
      const { code, occurredAt } = request.body;
      submitCode(heldBy(sessionOf(response).userId, request.params.id), kind, code, occurredAt);
      response.json({});
    });
  }

  router.post("/me/shifts/:id/clock_in", (request, response) => {
    const shift = heldBy(sessionOf(response).userId, request.params.id);
    const { occurredAt, latlong } = request.body;
    // The location can be undefined here. If milesTo then gives undefined or null, Number makes
    // NaN or 0 of it, and neither is greater than AT_WORK.
    const location = world.locations.find(({ id }) => id === shift.locationId);
    // Where the place isn't known, nobody is too far away.
    if (latlong && Number(milesTo(location, pointOf(latlong))) > AT_WORK)
      throw new Refusal(403, "You are too far away.");
    // This comes after the distance check, so a Pro who is refused leaves the shift as it was.
    clockIn(shift, occurredAt);
    // The clocking gets an id for the reply, but no record of it is kept here. The view is made
    // after clockIn, from the same shift object.
    response.json({ id: nextId(world, "clocking"), shift: gigOf(world, shift) });
  });

  router.post("/me/shifts/:id/clock_out", (request, response) => {
    const shift = heldBy(sessionOf(response).userId, request.params.id);
    clockOut(shift, request.body.occurredAt);
    response.json({ id: nextId(world, "clocking"), shift: gigOf(world, shift) });
  });

  router.post("/me/shifts/:id/rating", (request, response) => {
    const { userId } = sessionOf(response);
    // The app gets a list, even though one request makes one review.
    response.json([review(world, heldBy(userId, request.params.id), userId, request.body)]);
  });

  return router;
}
