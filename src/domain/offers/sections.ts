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

/** Offers by the day on which they start where they take place. The best paid can stand first. */
export function getOfferSections<T extends Item>(items: readonly T[], isByRate = false) {
  const sorted = [...items].sort((one, other) => at(one.gig.startsAt) - at(other.gig.startsAt));
  if (isByRate) sorted.reverse().sort((one, other) => other.offer.rate - one.offer.rate);
  const sections = new Map<string, T[]>();
  for (const item of sorted) {
    const title = dayOf(item.gig);
    const section = sections.get(title);
    if (section) section.push(item);
    else sections.set(title, [item]);
  }
  return [...sections].map(([title, data]) => ({ title, data }));
}
