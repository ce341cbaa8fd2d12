import { Refusal } from "./Refusal";

type Query = Record<string, unknown>;

/** A parameter can come once, several times or not at all. */
export const listOf = (value: unknown) => [value ?? []].flat().map(String);

/** The part of a list that a request asks for. Without a limit it has at most `most` items. */
export function pageOf<Item>(all: Item[], { offset = 0, limit }: Query, most = all.length): Item[] {
  if (Number(limit) > 100) throw new Refusal(400, "A page has at most 100 rows.");
  return all.slice(Number(offset), Number(offset) + Number(limit ?? most));
}
