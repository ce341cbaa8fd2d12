/*
 * Serves the shifts of an organization as pages, days, codes and single records, and takes the
 * reviews of their Pros. The list-like routes start from shiftsOf, which filters by the query and
 * sorts by start, and then page, condense or search its result. Routes for one shift use findShift
 * instead. A review is accepted only while isWaitingForReview holds for the shift.
 */
import { type Request, Router } from "express";
import { pageOf } from "../../query";
import { Refusal } from "../../Refusal";
import {
  businessShift,
  isWaitingForReview,
  plainShift,
  reviewOf,
} from "../../world/business/shiftView";
import type { WorldShift } from "../../world/records/shift";
import { codesOf, dayOf, findShift, review } from "../../world/shifts";
import type { World } from "../../world/world";
import { sessionOf } from "../sessions";

/** The shifts of a business, and what it thinks of their Pros. */
export function shifts(world: World) {
  const router = Router();
  // The presence of the header decides, not its value. The query is handed on only for the fuller
  // business view.
  const view = (shift: WorldShift, request: Request) =>
    request.get("accept-version")
      ? businessShift(world, shift, request.query)
      : plainShift(world, shift);

  // A filter missing from the query lets every shift of the organization through. Both time limits
  // are inclusive and compared as text, so they must have the same ISO format as startsAt. Since
  // filter makes a new array, sort leaves the order of world.shifts alone.
  const shiftsOf = ({ params, query }: Request<{ organizationId: string }>) => {
    const { startsAtOrAfter, startsAtOrBefore, state, acceptedShiftOfferUserId: proId } = query;
    return world.shifts
      .filter(
        (shift) =>
          shift.organizationId === Number(params.organizationId) &&
          (!proId || shift.acceptedShiftOfferUserId === Number(proId)) &&
          (!startsAtOrAfter || shift.startsAt >= String(startsAtOrAfter)) &&
          (!startsAtOrBefore || shift.startsAt <= String(startsAtOrBefore)) &&
          (state !== "pending_review" || isWaitingForReview(world, shift)),
      )
      .sort((one, other) => one.startsAt.localeCompare(other.startsAt));
  };

  router.get("/organizations/:organizationId/shifts", (request, response) => {
    // The page is cut before the view is built, so only the shifts on it are converted.
    const page = pageOf(shiftsOf(request), request.query);
    response.json({ rows: page.map((shift) => view(shift, request)) });
  });

  router.get("/organizations/:organizationId/shift_count_daily", (request, response) => {
    const booked = shiftsOf(request).filter(({ active }) => active);
    // The pattern puts dashes into a compact day: YYYYMMDD becomes YYYY-MM-DD. The set keeps each
    // day once, in the order of the sorted shifts.
    const days = new Set(booked.map((shift) => dayOf(shift).replace(/(....)(..)/, "$1-$2-")));
    response.json({ rows: [...days].map((day) => ({ day })) });
  });

  router.get("/organizations/:organizationId/shift_ratings/pending", (request, response) => {
    const pending = shiftsOf(request).filter((shift) => isWaitingForReview(world, shift));
    // An undefined organizationId disappears when the answer becomes JSON.
    response.json(
      pending.map((shift) => ({ ...plainShift(world, shift), organizationId: undefined })),
    );
  });

  router.get("/organizations/:organizationId/activated_shift", (request, response) => {
    // The list is sorted, so this is the earliest shift with a clock-out. Without one the answer
    // has an empty body, not null.
    const worked = shiftsOf(request).find(({ clockedOutAt }) => clockedOutAt);
    if (worked) response.json(view(worked, request));
    else response.end();
  });

  router.get("/organizations/:organizationId/shift_codes", (request, response) => {
    response.json(codesOf(Number(request.params.organizationId), String(request.query.date)));
  });

  router.get("/organizations/:organizationId/shifts/:shiftId", (request, response) => {
    response.json(view(findShift(world, request.params.shiftId), request));
  });

  router
    .route("/organizations/:organizationId/shifts/:shiftId/ratings")
    .get((request, response) => {
      const given = reviewOf(world, findShift(world, request.params.shiftId));
      // A shift has at most one review here, but the answer is a list either way.
      response.json(given ? [given] : []);
    })
    .post((request, response) => {
      const shift = findShift(world, request.params.shiftId);
      // Checked before review is called, so a refused request records nothing. The reviewer is
      // taken from the session, not from the body.
      if (!isWaitingForReview(world, shift)) {
        throw new Refusal(400, "This shift does not wait for a review.");
      }
      response.json(review(world, shift, sessionOf(response).userId, request.body));
    });

  router.get("/me/shifts/:shiftId/memo", (request, response) => {
    // Without the null, a missing memo would drop the key from the JSON.
    response.json({ memo: findShift(world, request.params.shiftId).shiftMemo ?? null });
  });

  return router;
}
