import { SHIFT_EXCLUSIVITY_TYPE } from "#/domain/constants/shifts";
import { onArrival } from "../world/business/sites";
import { nextId } from "../world/nextId";
import { accept, type Booking, bookShift, clockIn, review, work } from "../world/shifts";
import { pay } from "../world/worker/payments";
import type { World } from "../world/world";
import {
  ANA,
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

/** In hours. */
const MINUTE = 1 / 60;

const ALL_BLACK = 601;

/** Every state in which a gig can be. */
export function gigs(world: World, at: At) {
  const arrival = (attireId?: number) =>
    onArrival(world, MISSION, LINE_COOK, { onsiteContactId: DANA_ON_SITE, attireId });
  const attire = arrival(ALL_BLACK);

  const book = (start: number, hours: number, more: Partial<Booking> = {}) =>
    bookShift(world, {
      locationId: MISSION,
      role: LINE_COOK,
      startsAt: at(start),
      endsAt: at(start + hours),
      ...arrival(),
      ...more,
    });

  function held(userId: number, ...booking: Parameters<typeof book>) {
    const shift = book(...booking);
    accept(shift, userId, at(-5 * 24));
    return shift;
  }

  // Ana and the place like each other.
  world.sites.relationships.push({
    locationId: MISSION,
    userId: ANA,
    kind: "favorites",
    active: true,
  });
  world.pros.favorites.push({
    relationshipId: nextId(world, "relationship"),
    userId: ANA,
    locationId: MISSION,
    organizationId: MARISOL,
    active: true,
  });

  // Ana's day.
  held(ANA, 8 * MINUTE, 1, { startEndCodeRequired: true });
  held(ANA, 1.5, 3);
  held(ANA, 6, 5, { ...attire, role: BARTENDER, remindedAt: at(-1) });
  held(ANA, 50, 6, { locationId: CHELSEA });
  held(ANA, 80, 6);
  clockIn(held(ANA, -2, 4, { role: BARTENDER }), at(-2));
  clockIn(held(ANA, -5 - 40 * MINUTE, 5), at(-5.5));

  // What was worked: the latest still wants Ana's review, and the older ones are paid.
  for (const [week, hours] of [6, 8, 5.5, 7, 8, 6, 4, 8].entries()) {
    const start = -30 - week * 7 * 24;
    const shift = held(ANA, start, hours, { locationId: week % 3 ? MISSION : CHELSEA });
    work(shift);
    if (week === 0) continue;
    review(world, shift, ANA, { recommends: true });
    review(world, shift, DANA, { recommends: true });
    pay(shift);
  }
  // One that Ana never started.
  held(ANA, -14 * 24, 5).status = "PROCESSED";

  // What another Pro took, works now, and has worked.
  held(CLEO, 30, 6);
  clockIn(held(CLEO, -1, 5, { role: DISHWASHER }), at(-1));
  work(held(CLEO, -54, 7, { role: BARTENDER }));

  // What is open. Some begin today or need a note on the gig, and the rest makes the list long.
  book(4.75, 1);
  book(26, 11, { locationId: BAYVIEW, role: BARTENDER });
  const favoritesOnly = { shiftExclusivityType: SHIFT_EXCLUSIVITY_TYPE.MY_FAVORITES_ONLY };
  book(34, 6, { ...favoritesOnly, startEndCodeRequired: true });
  const multidaySetId = nextId(world, "multidaySet");
  for (const day of [5, 6, 7]) book(day * 24, 8, { ...attire, multidaySetId });
  for (let day = 1; day <= 14; day++) {
    for (const [i, locationId] of [MISSION, CHELSEA, BAYVIEW].entries()) {
      for (const role of [LINE_COOK, DISHWASHER, BARTENDER]) {
        const startsAt = nextFullHour(at(day * 24 + i * 4));
        const endsAt = nextFullHour(at(day * 24 + i * 4 + 6));
        book(0, 0, { locationId, role, startsAt, endsAt });
      }
    }
  }
}
