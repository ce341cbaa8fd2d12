/*
 * Gives a business three finished shifts with regulars, and hands most of its matching open shifts
 * to the same people. The open shifts must already be in the world, as this only accepts them.
 */
import { DAY, HOUR } from "#/domain/time/instant";
import { LINE_COOK, MISSION } from "../names";
import { accept, bookShift, clockIn, clockOut } from "../shifts";
import type { World } from "../world";

/** Line cooks whom the business has booked before. */
const regulars = [502, 509, 514];

/** What makes a business's calendar: regulars who have worked, and who will work again. */
export function seedBusiness(world: World, now: number) {
  const at = (hours: number) => new Date(now + hours * HOUR).toISOString();

  for (const [i, userId] of regulars.entries()) {
    // The starts are 24, 96 and 168 hours ago, all later than the acceptance 14 days back.
    const start = -24 - i * 72;
    const shift = bookShift(world, {
      locationId: MISSION,
      role: LINE_COOK,
      startsAt: at(start),
      endsAt: at(start + 6),
    });
    accept(shift, userId, new Date(now - 14 * DAY));
    clockIn(shift, at(start));
    clockOut(shift, at(start + 6));
  }

  // `startsAt` is compared as text, which follows time as long as both are ISO strings in UTC.
  const ahead = world.shifts.filter(
    (shift) =>
      shift.status === "OPEN" &&
      shift.locationId === MISSION &&
      shift.role === LINE_COOK &&
      shift.startsAt > at(24) &&
      !shift.shiftExclusivityType &&
      shift.multidaySetId === null,
  );
  for (const [i, shift] of ahead.entries()) {
    // The remainder goes up to 3 but there are only three regulars, so each fourth shift finds
    // nobody and stays open.
    const userId = regulars[i % 4];
    if (userId) accept(shift, userId, new Date(now - DAY));
  }
}
