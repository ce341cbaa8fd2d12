/*
 * Fills a world with shifts by calling the functions that book, accept, clock and review them, in
 * the order those demand. Their checks apply here too, so a step out of order throws. The
 * locations named in the bookings must be in the world beforehand, or `bookShift` refuses. A few
 * outcomes that no call here brings about, such as "PROCESSED", are written straight onto the
 * shift.
 */
import { SHIFT_EXCLUSIVITY_TYPE } from "#/domain/constants/shifts";
import { HOUR } from "#/domain/time/instant";
import {
  ANA,
  BARTENDER,
  BAYVIEW,
  CHELSEA,
  CLEO,
  DANA,
  DISHWASHER,
  LINE_COOK,
  MISSION,
} from "./names";
import { nextId } from "./nextId";
import { accept, type Booking, bookShift, clockIn, clockOut, review } from "./shifts";
import type { World } from "./world";

/** In hours. */
const MINUTE = 1 / 60;

/**
 * Goes into every shift that `book` makes. The details are written out, not looked up, so a change
 * to the record of `DANA` doesn't reach them.
 */
const onsiteContact = {
  onsiteContactId: 501,
  onsiteContactUserId: DANA,
  onsiteContactFirstName: "Dana",
  onsiteContactLastName: "Reyes",
  onsiteContactTitle: "General Manager",
  onsiteContactPhone: "+14155550201",
  onsiteContactEmail: "dana@example.com",
  onsiteContactPhotoUrl: null,
};

const attire = {
  attireId: 601,
  attireName: "All black",
  attireDescription: "Black button-down shirt, black pants, black non-skid shoes",
};

/** Every state in which a gig can be, with times relative to now. */
export function seedShifts(world: World, now: number) {
  // Takes fractions and negative numbers: `at(-5.5)` is five and a half hours ago.
  const at = (hours: number) => new Date(now + hours * HOUR).toISOString();
  // The first full hour that is at least so many hours away: at 10:20, `onTheHour(24)` is 11:00
  // the next day.
  const onTheHour = (hours: number) => at(Math.ceil(now / HOUR + hours) - now / HOUR);

  // `more` is spread last and wins over the defaults, even over the times worked out from `start`
  // and `hours`.
  const book = (start: number, hours: number, more: Partial<Booking> = {}) =>
    bookShift(world, {
      locationId: MISSION,
      role: LINE_COOK,
      startsAt: at(start),
      endsAt: at(start + hours),
      ...onsiteContact,
      ...more,
    });

  // Returns the shift itself, so that the caller can clock it in or change it further.
  function held(userId: number, ...booking: Parameters<typeof book>) {
    const shift = book(...booking);
    accept(shift, userId, new Date(now - 5 * 24 * HOUR));
    return shift;
  }

  // Ana's day.
  held(ANA, 8 * MINUTE, 1, { startEndCodeRequired: true });
  held(ANA, 1.5, 3);
  // `accept` leaves `remindedAt` alone, so this gig is held with a reminder from an hour ago that
  // still lacks its confirmation.
  held(ANA, 6, 5, { ...attire, role: BARTENDER, remindedAt: at(-1) });
  held(ANA, 50, 6, { locationId: CHELSEA });
  held(ANA, 80, 6);
  clockIn(held(ANA, -2, 4, { role: BARTENDER }), at(-2));
  // Began 5:40 hours ago and was clocked in ten minutes late. It should have ended 40 minutes ago,
  // but nobody has clocked out.
  clockIn(held(ANA, -5 - 40 * MINUTE, 5), at(-5.5));

  // What was worked: the latest still wants Ana's review, and the older ones are paid.
  for (const [week, hours] of [6, 8, 5.5, 7, 8, 6, 4, 8].entries()) {
    // 30 hours ago for week 0, then seven days further back each time: 198 hours for week 1.
    const start = -30 - week * 7 * 24;
    // Weeks 0, 3 and 6 are at `CHELSEA`, the others at `MISSION`.
    const shift = held(ANA, start, hours, { locationId: week % 3 ? MISSION : CHELSEA });
    clockIn(shift, at(start));
    clockOut(shift, at(start + hours));
    // The latest keeps the "IN REVIEW" that `clockOut` gave it, and gets no ratings.
    if (week === 0) continue;
    // Both sides rate the shift. The two ratings stand side by side because their users differ.
    review(world, shift, ANA, { recommends: true });
    review(world, shift, DANA, { recommends: true });
    shift.status = "PROCESSED";
    shift.adjustedStartTime = shift.clockedInAt;
    shift.adjustedEndTime = shift.clockedOutAt;
  }
  // One that Ana never started.
  held(ANA, -14 * 24, 5).status = "PROCESSED";

  // What another Pro took, works now, and has worked.
  held(CLEO, 30, 6);
  clockIn(held(CLEO, -1, 5, { role: DISHWASHER }), at(-1));
  const cleos = held(CLEO, -54, 7, { role: BARTENDER });
  clockIn(cleos, at(-54));
  clockOut(cleos, at(-47));

  // What is open. Some begin today or need a note on the gig, and the rest makes the list long.
  book(4.75, 1);
  // Eleven hours, so if the location employs under W2, the pay splits: 8 hours at 2500 cents and 3
  // at 3750.
  book(26, 11, { locationId: BAYVIEW, role: BARTENDER });
  const favoritesOnly = { shiftExclusivityType: SHIFT_EXCLUSIVITY_TYPE.MY_FAVORITES_ONLY };
  book(34, 6, { ...favoritesOnly, startEndCodeRequired: true });
  const multidaySetId = nextId(world);
  // The shared set id is what makes `shiftsInSet` return these three together.
  for (const day of [5, 6, 7]) book(day * 24, 8, { ...attire, multidaySetId });
  // 14 days with three locations and three roles make 126 open shifts.
  for (let day = 1; day <= 14; day++) {
    for (const [i, locationId] of [MISSION, CHELSEA, BAYVIEW].entries()) {
      for (const role of [LINE_COOK, DISHWASHER, BARTENDER]) {
        // The locations start four hours apart, so one day's shifts don't all begin at once.
        const startsAt = onTheHour(day * 24 + i * 4);
        const endsAt = onTheHour(day * 24 + i * 4 + 6);
        // The zeros don't count, as the times given here replace those made from them.
        book(0, 0, { locationId, role, startsAt, endsAt });
      }
    }
  }

  // A standing series, with the shifts of its first days.
  const days = [1, 2, 3].map((day) => [onTheHour(day * 24 + 9), onTheHour(day * 24 + 15)] as const);
  // The empty texts only satisfy the type: `days` has three entries, and the first gives the
  // series its times.
  const [[shiftStartTime, shiftEndTime] = ["", ""]] = days;
  const shiftRecurrenceId = nextId(world);
  world.shiftRecurrences.push({
    id: shiftRecurrenceId,
    shiftGroupId: nextId(world),
    locationId: MISSION,
    role: DISHWASHER,
    shiftStartTime,
    shiftEndTime,
    shiftCount: 1,
    recurrenceStart: shiftStartTime,
    recurrenceEnd: null,
    recurrenceDays: Array(7).fill(true),
    shiftCreationLeadDays: days.length,
    onsiteContactId: onsiteContact.onsiteContactId,
  });
  // As many shifts as `shiftCreationLeadDays` says, each pointing back to the series.
  for (const [startsAt, endsAt] of days) {
    book(0, 0, { role: DISHWASHER, startsAt, endsAt, shiftRecurrenceId });
  }
}
