/** Pages overlap when the list on the server has changed in between. The first one stays. */
export function uniqueById<Item extends { id: number }>(items: Item[]): Item[] {
  const seen = new Set<number>();
  return items.filter(({ id }) => !seen.has(id) && seen.add(id));
}
