import type { Id, Table } from "../../schemas/normalize";
import type { Page } from "./actions";

export const byId = <Item extends { id?: Id }>(items: Item[]): Table<Item> =>
  Object.fromEntries(items.map((item) => [item.id, item]));

/** Gives the same table back if none of them is in it. */
export function without<Item>(table: Table<Item>, ids: Id[]): Table<Item> {
  if (!ids.some((id) => id in table)) return table;
  const gone = new Set(ids.map(String));
  return Object.fromEntries(Object.entries(table).filter(([id]) => !gone.has(id)));
}

/** Of the whole list, as the servers have it. The first page comes again with each refresh. */
export const inOrder = <Item>(held: Item[], page: Item[], offset: number) =>
  offset > 0 ? [...held, ...page] : [...page, ...held];

export function missingIn(came: { id?: Id }[], table: Table<unknown>): string[] {
  const ids = byId(came);
  return Object.keys(table).filter((id) => !(id in ids));
}

/** Which records are gone from the servers. Only an answer that holds the whole list tells. */
export function goneFrom(table: Table<unknown>, page: Page<{ id?: Id }>, offset = 0): string[] {
  const data = page.data ?? [];
  const isWhole = offset === 0 && (data.length === 0 || data.length === page.count);
  return isWhole ? missingIn(data, table) : [];
}
