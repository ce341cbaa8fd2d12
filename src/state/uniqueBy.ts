/** Leaves out records that come again, as where the pages of a list overlap. The first one stays. */
export function uniqueBy<Key extends string, Item extends Record<Key, number | string>>(
  key: Key,
  items: readonly Item[],
): Item[] {
  const seen = new Set<number | string>();
  return items.filter(({ [key]: value }) => !seen.has(value) && seen.add(value));
}
