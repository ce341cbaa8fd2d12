import type { Shift, ShiftOffer } from "#/domain/records/shift";
import { formatDay } from "#/domain/time/format";
import { at } from "#/domain/time/instant";

type Item = {
  offer: Pick<ShiftOffer, "rate">;
  gig: Pick<Shift, "startsAt" | "locationTimezone">;
};

/** Written once for each gig: the list is put in order with every page. */
const days = new WeakMap<Item["gig"], string>();

function dayOf(gig: Item["gig"]): string {
  const day = days.get(gig) ?? formatDay(gig.startsAt, gig.locationTimezone);
  days.set(gig, day);
  return day;
}

/**
 * Offers below the days on which they start where they take place: "Monday, March 4", an offer, another
 * one, "Tuesday, March 5" and so on. The best paid can stand first.
 */
export function listByDay<T extends Item>(items: readonly T[], isByRate = false): (string | T)[] {
  const sorted = [...items].sort((one, other) => at(one.gig.startsAt) - at(other.gig.startsAt));
  if (isByRate) sorted.reverse().sort((one, other) => other.offer.rate - one.offer.rate);
  const sections = new Map<string, T[]>();
  for (const item of sorted) {
    const day = dayOf(item.gig);
    const section = sections.get(day);
    if (section) section.push(item);
    else sections.set(day, [item]);
  }
  return [...sections].flatMap(([day, offers]) => [day, ...offers]);
}
