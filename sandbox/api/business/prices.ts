/*
 * Answers questions about prices without changing a record. Rates for a shift that is yet to be
 * booked come from priceOf, by role and start. The cancellation route uses cancellationFee for a
 * single shift as well as for each shift in the rest of a series, so both follow the same rule.
 */
import { Router } from "express";
import { DAY } from "#/domain/time/instant";
import { feeOf } from "../../world/business/shiftView";
import { hoursBetween, priceOf, w2Rates } from "../../world/pay";
import type { WorldShift } from "../../world/records/shift";
import { breaksOfEmployees, findShift } from "../../world/shifts";
import type { World } from "../../world/world";

const FREE_BEFORE = DAY;

/** What shifts cost, and what it costs to cancel them. In cents. */
export function prices(world: World) {
  const router = Router();

  router.get("/locations/:locationId/pricing/shift", (request, response) => {
    const { role, startsAt } = request.query;
    const { type, rate } = priceOf(Number(role), String(startsAt));
    response.json({ type, booking_rate: rate, booking_fee: 0 });
  });

  router.get("/locations/:locationId/pricing/shift/:shiftId/cancellation", (request, response) => {
    const shift = findShift(world, request.params.shiftId);
    // Any non-empty value asks for the series, even the text "false".
    if (!request.query.recurrence) {
      response.json({ fee: cancellationFee(shift) });
      return;
    }
    // The series is counted from the given shift onward, and earlier ones are left out. The starts
    // are compared as text, which needs them all in the same ISO format.
    const rest = world.shifts.filter(
      ({ shiftRecurrenceId, startsAt, active }) =>
        active && shiftRecurrenceId === shift.shiftRecurrenceId && startsAt >= shift.startsAt,
    );
    const perShiftFees = rest.map((one) => ({ shiftId: one.id, fee: cancellationFee(one) }));
    response.json({
      totalFees: perShiftFees.reduce((sum, { fee }) => sum + fee, 0),
      acceptedShiftCount: rest.filter(({ acceptedShiftOfferId }) => acceptedShiftOfferId).length,
      totalShiftCount: rest.length,
      perShiftFees,
    });
  });

  router.get("/locations/:locationId/w2_pricing", (request, response) => {
    const { startsAt, endsAt, role } = request.query;
    const { rate } = priceOf(Number(role), String(startsAt));
    const hours = hoursBetween(String(startsAt), String(endsAt));
    response.json({ breaks: breaksOfEmployees, bookingRates: w2Rates(rate, hours) });
  });

  return router;
}

/** Half the shift, once a Pro has given up the last day before it. */
function cancellationFee(shift: WorldShift) {
  // A shift that has already begun gives a negative difference and so counts as late too.
  const isLate = Date.parse(shift.startsAt) - Date.now() < FREE_BEFORE;
  if (!shift.acceptedShiftOfferId || !isLate) return 0;
  // The fee is per hour: 2501 cents for 7.5 hours make 18757.5, half of that is 9378.75, and 9379
  // is charged.
  return Math.round((feeOf(shift) * hoursBetween(shift.startsAt, shift.endsAt)) / 2);
}
