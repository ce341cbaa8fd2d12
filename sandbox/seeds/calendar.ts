import { nextId } from "../world/nextId";
import { accept, bookShift, work } from "../world/shifts";
import { addMember } from "../world/social/people";
import type { World } from "../world/world";
import { CHELSEA, CLEO, DANA_ON_SITE, DISHWASHER, LINE_COOK, MISSION } from "./common";
import { type At, nextFullHour } from "./times";

/** What a business has booked: regulars who have worked and will work again, and a standing series. */
export function calendar(world: World, at: At) {
  const regulars = [
    addMember(world, "Dario Mancini", "Line Cook at Osteria Lume"),
    addMember(world, "Lena Vogel", "Line Cook at Laurel Events"),
    addMember(world, "Samir Aziz", "Line Cook at Casa Delgado"),
  ];
  const blocked = addMember(world, "Kurt Wagner", "Dishwasher at Flour & Fig");
  for (const [locationId, userId = 0, kind] of [
    [MISSION, regulars[0], "favorites"],
    [CHELSEA, CLEO, "favorites"],
    [MISSION, blocked, "blacklist"],
  ] as const) {
    world.sites.relationships.push({ locationId, userId, kind, active: true });
  }

  const book = (role: number, startsAt: string, endsAt: string, shiftRecurrenceId?: number) =>
    bookShift(world, { locationId: MISSION, role, startsAt, endsAt, shiftRecurrenceId });

  for (const [i, userId] of regulars.entries()) {
    const start = -24 - i * 72;
    const shift = book(LINE_COOK, at(start), at(start + 6));
    accept(shift, userId, at(-14 * 24));
    work(shift);
  }
  // Each fourth day still lacks somebody.
  for (let day = 1; day <= 14; day++) {
    const [start, end] = [at(day * 24), at(day * 24 + 6)].map(nextFullHour);
    const shift = book(LINE_COOK, start ?? "", end ?? "");
    const userId = regulars[day % 4];
    if (userId) accept(shift, userId, at(-24));
  }

  const id = nextId(world, "series");
  const days = [1, 2, 3];
  const startOf = (day: number) => nextFullHour(at(day * 24 + 9));
  const endOf = (day: number) => nextFullHour(at(day * 24 + 15));
  world.shiftRecurrences.push({
    id,
    shiftGroupId: nextId(world, "shiftGroup"),
    locationId: MISSION,
    role: DISHWASHER,
    shiftStartTime: startOf(1),
    shiftEndTime: endOf(1),
    shiftCount: 1,
    recurrenceStart: startOf(1),
    recurrenceEnd: null,
    recurrenceDays: Array(7).fill(true),
    shiftCreationLeadDays: days.length,
    onsiteContactId: DANA_ON_SITE,
  });
  for (const day of days) book(DISHWASHER, startOf(day), endOf(day), id);
}
