type Item = Record<string, unknown>;

const { isArray } = Array;

const isObject = (value: unknown): value is Item => typeof value === "object" && value !== null;

function isEqual(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (!isObject(one) || !isObject(other) || isArray(one) !== isArray(other)) {
    return false;
  }
  let count = 0;
  for (const key in one) {
    // Most fields are texts and numbers that have not changed.
    if (one[key] !== other[key] && !isEqual(one[key], other[key])) return false;
    count += 1;
  }
  return count === Object.keys(other).length;
}

/** Puts a complete answer in the place of the held one, which stays if nothing is new. */
export const replace = <Held>(held: Held, fresh: Held): Held =>
  isEqual(held, fresh) ? held : fresh;

/** Whether a record has all these values. */
export const holds = (record: object | null | undefined, values: object) =>
  Boolean(record) && merge(record, values) === record;

/**
 * Merges fresh records into the held ones, field by field. Lists are replaced. Unchanged records
 * keep their identity, so a poll that brings nothing new redraws nothing.
 */
export function merge<Held>(held: Held, fresh: unknown): Held {
  if (!isObject(held) || !isObject(fresh) || isArray(held) || isArray(fresh)) {
    return replace(held, fresh as Held);
  }
  let merged: Item = held;
  for (const key in fresh) {
    const before = held[key];
    // Most fields are texts and numbers that have not changed.
    if (before === fresh[key] && before !== undefined) continue;
    const next = merge(before, fresh[key]);
    if (next === before && key in held) continue;
    if (merged === held) merged = { ...held };
    merged[key] = next;
  }
  return merged as Held;
}
