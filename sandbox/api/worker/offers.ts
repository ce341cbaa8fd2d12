/*
 * Builds the routes that list open gigs as offers and let a Pro take or give back one. Offers
 * aren't stored: offerOf makes them from a shift and a user, and the accept routes turn the offer
 * id back into a shift with shiftIdOf. Giving a gig back also raises a count of infractions, kept
 * per user in world.pros.
 */
import { Router } from "express";
import { HOUR } from "#/domain/time/instant";
import { pageOf } from "../../query";
import { Refusal } from "../../Refusal";
import type { WorldShift } from "../../world/records/shift";
import {
  accept,
  findShift,
  offerIdOf,
  refuseTaken,
  shiftIdOf,
  shiftsInSet,
  unaccept,
} from "../../world/shifts";
import { gigOf } from "../../world/worker/gigView";
import { filterGigs, openGigsFor } from "../../world/worker/openGigs";
import type { World } from "../../world/world";
import { sessionOf } from "../sessions";
import { workerOf } from "./workerOf";

/** The gigs that a Pro could take, and taking them. */
export function offers(world: World) {
  const router = Router();

  const offerOf = (shift: WorldShift, userId: number) => ({
    id: offerIdOf(shift.id, userId),
    shiftId: shift.id,
    rate: shift.rate,
    active: true,
    organization: gigOf(world, shift).organization,
  });

  router.get("/me/shift_offers", (request, response) => {
    const user = workerOf(world, response);
    // Filtering comes before paging, so the count covers all matching gigs and not just the rows
    // sent.
    const gigs = filterGigs(world, user, openGigsFor(world, user), request.query);
    const rows = pageOf(gigs, request.query).map((shift) => ({
      ...offerOf(shift, user.id),
      shift: gigOf(world, shift, "location"),
    }));
    response.json({ count: gigs.length, rows });
  });

  router.put("/me/shift_offers/:offerId/accept", (request, response) => {
    const user = workerOf(world, response);
    const shift = findShift(world, shiftIdOf(Number(request.params.offerId)));
    // A user without a worker record counts as not approved. This stands before the loops, so
    // nothing has been accepted yet.
    if (!user.worker?.approved) throw new Refusal(401, "Your application is still in review.");
    const days = request.body?.inMultidaySet ? shiftsInSet(world, shift) : [shift];
    // All of them or none.
    for (const day of days) refuseTaken(day);
    // This must stay a second loop. If each day were checked and accepted in turn, a taken third
    // day would leave the first two accepted.
    for (const day of days) accept(day, user.id);
    response.json(offerOf(shift, user.id));
  });

  router.put("/me/shift_offers/:offerId/unaccept", (request, response) => {
    const { userId } = sessionOf(response);
    const shift = findShift(world, shiftIdOf(Number(request.params.offerId)));
    if (shift.acceptedShiftOfferUserId !== userId) throw new Refusal(403, "This is not your gig.");
    unaccept(shift);
    countInfraction(userId, shift);
    response.json(offerOf(shift, userId));
  });

  function countInfraction(userId: number, { startsAt }: WorldShift) {
    // The time left decides the count: 10 hours ahead is a same-day infraction, 48 a regular one,
    // and 100 none. Exactly 12 is still same-day and exactly 72 still regular. A gig that has
    // begun gives a negative number and counts as same-day.
    const hours = (Date.parse(startsAt) - Date.now()) / HOUR;
    const counts = infractionsOf(world, userId);
    if (hours <= 12) counts.sameDayInfractionCount += 1;
    else if (hours <= 72) counts.regularInfractionCount += 1;
  }

  router.get("/me/cancellation_count", (_request, response) => {
    response.json(infractionsOf(world, sessionOf(response).userId));
  });

  return router;
}

function infractionsOf({ pros }: World, userId: number) {
  // The zeros are stored on first use, and the stored object is returned. The caller's +=
  // therefore lasts; on a fresh object it would be lost.
  pros.infractions[userId] ??= { regularInfractionCount: 0, sameDayInfractionCount: 0 };
  return pros.infractions[userId];
}
