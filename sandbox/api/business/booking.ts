/*
 * Books single shifts and standing series for a location, and changes, cancels and lists them.
 * Bulk booking, updates and new series all pass the request body through termsOf, so the same
 * choices lead to the same fields on a shift. Shifts and series are changed in place in world, and
 * the state of a shift is checked before an update or cancellation touches it.
 */
import { Router } from "express";
import type { ShiftRecurrence } from "#/domain/records/shift";
import { DAY } from "#/domain/time/instant";
import { listOf } from "../../query";
import { Refusal } from "../../Refusal";
import { bookSeries } from "../../world/business/series";
import { plainShift } from "../../world/business/shiftView";
import { attiresOf, onArrival } from "../../world/business/sites";
import { nextId } from "../../world/nextId";
import { priceOf, ratesOf } from "../../world/pay";
import type { WorldShift } from "../../world/records/shift";
import { bookShift, cancel, findShift } from "../../world/shifts";
import type { World } from "../../world/world";

const LEAD_DAYS = 14;

/** Booking shifts, changing them and canceling them. */
export function booking(world: World) {
  const router = Router();

  router.post("/locations/:locationId/shifts/bulk", (request, response) => {
    const locationId = Number(request.params.locationId);
    const { data } = request.body;
    const { shiftDates, role, inMultidaySet, organizationPromoCodeId } = data;
    // No match means booking without a discount. With a valid code and three shifts, the first one
    // gets the code and the other two get null, because the code is marked as used inside the
    // loop.
    const promoCode = world.billing.promoCodes.find(({ id }) => id === organizationPromoCodeId);
    // Drawn once, before the loops, so that all shifts of this request share one set id.
    const multidaySetId = inMultidaySet ? nextId(world, "multidaySet") : null;
    const booked: WorldShift[] = [];
    for (const { startsAt, endsAt, numShifts } of shiftDates) {
      // The count applies to each date: two dates asking for 2 and 3 shifts give five separate
      // records.
      for (let i = 0; i < numShifts; i++) {
        const shift = bookShift(world, {
          ...termsOf(locationId, role, data),
          startsAt,
          endsAt,
          multidaySetId,
          estimatedShiftFeeRate: priceOf(role, startsAt).rate,
          shiftPromoCode: promoCode?.valid ? { organizationPromoCode: promoCode } : null,
        });
        // It pays for one shift only.
        if (promoCode) promoCode.valid = false;
        booked.push(shift);
      }
    }
    response.json(booked.map((shift) => plainShift(world, shift)));
  });

  // The handler above can use this constant because it runs only on a request, after booking has
  // returned. Choices that are left out become null or false instead of staying undefined, so an
  // update without a memo clears the earlier memo.
  const termsOf = (locationId: number, role: number, chosen: Partial<WorldShift>) => ({
    ...onArrival(world, locationId, role, chosen),
    locationId,
    role,
    shiftMemo: chosen.shiftMemo ?? null,
    startEndCodeRequired: Boolean(chosen.startEndCodeRequired),
    shiftExclusivityType: chosen.exclusivityType ?? null,
  });

  router.put("/locations/:locationId/shifts/:shiftId/update", (request, response) => {
    const shift = findShift(world, request.params.shiftId);
    // Has to come before the next check, which would also catch a canceled shift but answer that a
    // Pro had accepted it.
    if (shift.status === "CANCELED") throw new Refusal(403, "This shift was canceled.");
    if (shift.status !== "OPEN") throw new Refusal(403, "A Pro has already accepted this shift.");
    const { startsAt, endsAt, acceptPriceAdjustment } = request.body;
    // The arguments are worked out before anything is assigned, so shift still has its old times
    // at that point. That is why the new startsAt and endsAt are spread over it for ratesOf.
    Object.assign(shift, termsOf(shift.locationId, shift.role, request.body), {
      startsAt,
      endsAt,
      rates: ratesOf({ ...shift, startsAt, endsAt }),
      // The price is another one only if the business has agreed to it.
      ...(acceptPriceAdjustment && {
        estimatedShiftFeeRate: priceOf(shift.role, startsAt).rate,
      }),
      updated_at: new Date().toISOString(),
    });
    response.json(plainShift(world, shift));
  });

  router.put(
    "/organizations/:organizationId/shifts/:shiftId/requests/update",
    (_request, response) => {
      response.json({});
    },
  );

  router.put("/organizations/:organizationId/shifts/:shiftId/cancel", (request, response) => {
    const shift = findShift(world, request.params.shiftId);
    if (shift.clockedInAt) throw new Refusal(403, "This shift has already started.");
    const { recurrence } = request.query;
    if (recurrence) {
      // Earlier shifts of the series stay. From this one on, "all" cancels every shift, while
      // another value cancels the open ones and the chosen one, even if that has been accepted.
      const rest = world.shifts.filter(
        (one) =>
          one.shiftRecurrenceId === shift.shiftRecurrenceId &&
          one.startsAt >= shift.startsAt &&
          (recurrence === "all" || one.status === "OPEN" || one === shift),
      );
      for (const one of rest) cancel(one);
      // The series now ends one DAY before the end of the chosen shift: if that ends on Friday at
      // 17:00, the series ends on Thursday at 17:00, which leaves the chosen day out.
      const end = new Date(Date.parse(shift.endsAt) - DAY).toISOString();
      Object.assign(findSeries(shift.shiftRecurrenceId), { recurrenceEnd: end });
    } else {
      cancel(shift);
    }
    response.json(plainShift(world, shift));
  });

  function findSeries(id: unknown): ShiftRecurrence {
    const series = world.shiftRecurrences.find((one) => one.id === Number(id));
    if (!series) throw new Refusal(404, "This standing shift does not exist.");
    return series;
  }

  router.post("/locations/:locationId/shift_recurrences", (request, response) => {
    const locationId = Number(request.params.locationId);
    const { body } = request;
    // The body is spread first, so the ids, the location and the lead days set here win over
    // fields of the same name in the request.
    const series = {
      ...body,
      id: nextId(world, "series"),
      shiftGroupId: nextId(world, "shiftGroup"),
      locationId,
      shiftCreationLeadDays: LEAD_DAYS,
    };
    world.shiftRecurrences.push(series);
    // Books from the same series object that was just stored, so the new ids are already on it.
    bookSeries(world, series, termsOf(locationId, body.role, body));
    response.json(series);
  });

  router.get("/organizations/:organizationId/shift_recurrences", (request, response) => {
    const organizationId = Number(request.params.organizationId);
    // A series knows only its location, so the business it belongs to is found through that
    // location.
    const own = world.shiftRecurrences.filter(({ locationId }) =>
      world.locations.some((one) => one.id === locationId && one.organizationId === organizationId),
    );
    // Each extra is added only if it is named here; spreading false adds no field. An attire that
    // is not found is undefined and drops out of the JSON.
    const expand = listOf(request.query.expand);
    response.json(
      own.map((series) => ({
        ...series,
        ...(expand.includes("attire") && {
          attire: attiresOf(world, series.locationId, series.role).find(
            ({ id }) => id === series.attireId,
          ),
        }),
        ...(expand.includes("onsiteContact.user.organizationUsers") && {
          onsiteContact: contactOf(series),
        }),
      })),
    );
  });

  function contactOf({ onsiteContactId }: ShiftRecurrence) {
    const contact = world.sites.contacts.find(({ id }) => id === onsiteContactId);
    if (!contact) return null;
    // Reshapes the flat contact: userId stays at the top, as null for a contact without a user,
    // the title goes into organizationUsers, and the rest becomes the user.
    const { userId = null, title, ...user } = contact;
    return { userId, user: { ...user, organizationUsers: [{ title }] } };
  }

  router
    .route("/locations/:locationId/shift_recurrences/:seriesId")
    .get((request, response) => {
      response.json(findSeries(request.params.seriesId));
    })
    .patch((request, response) => {
      // Only the end is taken from the body; other fields sent along are ignored.
      const { recurrenceEnd } = request.body;
      response.json(Object.assign(findSeries(request.params.seriesId), { recurrenceEnd }));
    });

  return router;
}
