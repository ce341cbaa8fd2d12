import type { World } from "./world";

/** Each kind has 10,000 ids of its own. What everybody's common ground numbers by hand lies below. */
const kinds = [
  "user",
  "organization",
  "location",
  "contact",
  "attire",
  "billingAccount",
  "paymentMethod",
  "promoCode",
  "shift",
  "multidaySet",
  "series",
  "shiftGroup",
  "rating",
  "clocking",
  "job",
  "reference",
  "relationship",
  "position",
  "positionShift",
  "interview",
  "invitation",
  "feedGroup",
  "post",
  "reaction",
  "payment",
] as const;

/** For whatever is new. Stories take their ids here too, so no two records of a kind share one. */
export function nextId({ lastIds }: World, kind: (typeof kinds)[number]) {
  const id = (lastIds.get(kind) ?? 10_000 * (kinds.indexOf(kind) + 1)) + 1;
  lastIds.set(kind, id);
  return id;
}
