/*
 * Fills the calendar of Marisol with shifts in every state. `book` places one of six hours with
 * its arrival details, and `hold` books one and has somebody accept it; `work`, `review`,
 * `unaccept` and `cancel` then move it on. Hours count from now, and negative ones lie in the
 * past. The loop over `world.shifts` has to stay behind the series, because it looks for the
 * shifts of one of them.
 */
import { bookSeries } from "../world/business/series";
import { onArrival } from "../world/business/sites";
import { addOrgUser } from "../world/business/team";
import { nextId } from "../world/nextId";
import { accept, type Booking, bookShift, cancel, review, unaccept, work } from "../world/shifts";
import { addMember } from "../world/social/people";
import { PROMO_CODE } from "../world/vocabulary";
import type { World } from "../world/world";
import {
  BARTENDER,
  BAYVIEW,
  CHELSEA,
  CLEO,
  DANA,
  DANA_ON_SITE,
  DISHWASHER,
  LINE_COOK,
  MARISOL,
  MISSION,
} from "./common";
import { type At, nextFullHour } from "./times";

const LEAD_DAYS = 14;

/** The days of a business: who comes, who has come, and who still has to be found. */
export function calendar(world: World, at: At) {
  const regulars = [
    addMember(world, "Dario Mancini", "Line Cook at Osteria Lume"),
    addMember(world, "Lena Vogel", "Line Cook at Laurel Events"),
    addMember(world, "Samir Aziz", "Line Cook at Casa Delgado"),
  ];
  // The zeros only satisfy the type, as the list has three entries.
  const [dario = 0, lena = 0, samir = 0] = regulars;
  const kurt = addMember(world, "Kurt Wagner", "Dishwasher at Flour & Fig");
  for (const [locationId, userId, kind] of [
    [MISSION, dario, "favorites"],
    [CHELSEA, CLEO, "favorites"],
    [MISSION, kurt, "blacklist"],
  ] as const) {
    world.sites.relationships.push({ locationId, userId, kind, active: true });
  }

  /** It begins in so many hours, and lasts for six. */
  const book = (role: number, inHours: number, more: Partial<Booking> = {}) =>
    bookShift(world, {
      ...onArrival(world, more.locationId ?? MISSION, role, { onsiteContactId: DANA_ON_SITE }),
      locationId: MISSION,
      role,
      startsAt: nextFullHour(at(inHours)),
      endsAt: nextFullHour(at(inHours + 6)),
      ...more,
    });
  const hold = (userId: number, ...booked: Parameters<typeof book>) => {
    const shift = book(...booked);
    // Accepted a day before the start, or a day before now if the start is still ahead: a start at
    // -24 gives -48, and one at 3 gives -24.
    accept(shift, userId, at(Math.min(booked[1], 0) - 24));
    return shift;
  };

  // Worked: one waits for a review, one has a long one, and for one it is too late.
  work(hold(dario, LINE_COOK, -24));
  const reviewed = hold(lena, LINE_COOK, -25);
  work(reviewed);
  review(world, reviewed, DANA, {
    recommends: true,
    comments:
      "Lena kept the grill going on the busiest night of the month, and taught the new one how to do it.",
  });
  work(hold(samir, LINE_COOK, -16 * 24));
  work(hold(kurt, DISHWASHER, -9 * 24));

  // Today. One shift needs codes at any hour, also late in the evening.
  book(LINE_COOK, -1, { startEndCodeRequired: true });
  // Both shifts of the set share this id. Samir takes the first and gives it back, and nobody
  // accepts the second.
  const multidaySetId = nextId(world, "multidaySet");
  unaccept(hold(samir, LINE_COOK, 1, { multidaySetId }));
  book(LINE_COOK, 48, { multidaySetId });
  const replaced = hold(samir, BARTENDER, 2);
  unaccept(replaced);
  accept(replaced, lena);
  const promoCode = { code: "WELCOME20", type: PROMO_CODE.DOLLARS, value: 2000 };
  book(DISHWASHER, 2, {
    shiftPromoCode: { organizationPromoCode: { promoCode } },
    startEndCodeRequired: true,
  });
  // `book` also hands the location in `more` to `onArrival`, so the arrival details are those for
  // Bayview.
  hold(dario, DISHWASHER, 3, { locationId: BAYVIEW });

  // The contacts of tomorrow have no photo.
  const theo = {
    firstName: "Theo",
    lastName: "Brandt",
    email: "theo@example.com",
    phone: "+14155550206",
    title: "Chef de Cuisine",
    locationIds: [MISSION],
  };
  const { id: theoId } = addOrgUser(world, {
    ...theo,
    organizations: [MARISOL],
    termsAccepted: true,
  });
  const unknown = { lastName: "Okafor", phone: "+14155550207", locationIds: [MISSION] };
  for (const contact of [
    { ...theo, userId: theoId },
    { ...unknown, firstName: "Anne-Marie", email: "annemarie@example.com" },
    { ...unknown, firstName: "Ruth" },
  ]) {
    const onsiteContactId = nextId(world, "contact");
    world.sites.contacts.push({ ...contact, id: onsiteContactId, organizationId: MARISOL });
    // These details arrive in `more`, which `book` spreads last, so the new contact replaces
    // `DANA_ON_SITE`.
    book(LINE_COOK, 24, {
      ...onArrival(world, MISSION, LINE_COOK, { onsiteContactId }),
      startEndCodeRequired: true,
    });
  }

  // A full day, and one on which what was canceled was booked again.
  for (let i = 0; i < 25; i++) {
    const shift = book(i % 2 ? LINE_COOK : DISHWASHER, 5 * 24);
    // The list has three people, so every fourth index finds nobody. Of 25 shifts 19 are taken and
    // 6 stay open, all of these for line cooks, since 3, 7 and so on are odd.
    const userId = regulars[i % 4];
    if (userId) accept(shift, userId, at(-24));
  }
  for (let i = 0; i < 10; i++) cancel(book(LINE_COOK, 6 * 24));
  // An hour later than the ten canceled ones, and only three of them.
  for (let i = 0; i < 3; i++) book(LINE_COOK, 6 * 24 + 1);

  // The hour is in UTC. The length is added in milliseconds, so a shift may pass midnight: 17:00
  // plus 8 hours ends at 1:00 on the next day.
  const startSeries = (role: number, hour: number, hours: number, days: number[]) => {
    const start = new Date(at(0));
    start.setUTCHours(hour, 0, 0, 0);
    const shiftStartTime = start.toISOString();
    const series = {
      id: nextId(world, "series"),
      shiftGroupId: nextId(world, "shiftGroup"),
      locationId: MISSION,
      role,
      shiftStartTime,
      shiftEndTime: new Date(start.valueOf() + hours * 3_600_000).toISOString(),
      shiftCount: 1,
      recurrenceStart: shiftStartTime,
      recurrenceEnd: null,
      recurrenceDays: days,
      shiftCreationLeadDays: LEAD_DAYS,
      onsiteContactId: DANA_ON_SITE,
    };
    world.shiftRecurrences.push(series);
    // `series` also serves as the choice for `onArrival`, because it carries `onsiteContactId`.
    bookSeries(world, series, onArrival(world, MISSION, role, series));
    return series;
  };
  startSeries(DISHWASHER, 17, 8, [0, 1, 1, 1, 1, 1, 0]);
  const nights = startSeries(BARTENDER, 5, 5, [1, 1, 1, 1, 1, 1, 1]);
  for (const shift of world.shifts) {
    // Only starts strictly between now and 48 hours ahead count, so Lena accepts no later night.
    const isSoon = shift.startsAt > at(0) && shift.startsAt < at(48);
    if (shift.shiftRecurrenceId === nights.id && isSoon) accept(shift, lena, at(-24));
  }
}
