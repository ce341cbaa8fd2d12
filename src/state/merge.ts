type Item = Record<string, unknown>;

const isItem = (value: unknown): value is Item =>
  typeof value === "object" && value !== null && !Array.isArray(value);

function isEqual(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (Array.isArray(one) && Array.isArray(other)) {
    return one.length === other.length && one.every((item, i) => isEqual(item, other[i]));
  }
  if (!isItem(one) || !isItem(other)) return false;
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every((key) => key in other && isEqual(one[key], other[key]))
  );
}

/**
 * Merges fresh records into the held ones, field by field. Lists are replaced. Unchanged records
 * keep their identity, so a poll that brings nothing new redraws nothing.
 */
export function merge<Held>(held: Held, fresh: unknown): Held {
  if (!isItem(held) || !isItem(fresh)) return isEqual(held, fresh) ? held : (fresh as Held);
  let merged: Item = held;
  for (const [key, value] of Object.entries(fresh)) {
    const next = merge(held[key], value);
    if (next === held[key] && key in held) continue;
    if (merged === held) merged = { ...held };
    merged[key] = next;
  }
  return merged as Held;
}

/** Puts a complete answer in the place of the held one, which stays if nothing is new. */
export const replace = <Held>(held: Held, fresh: Held): Held =>
  isEqual(held, fresh) ? held : fresh;
