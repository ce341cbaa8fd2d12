type Query = Record<string, unknown>;

/** A parameter can come once, several times or not at all. */
export const listOf = (value: unknown) => [value ?? []].flat().map(String);

/** The part of a list that a request asks for. Without a limit it has at most `most` items. */
export const pageOf = <Item>(
  all: Item[],
  { offset = 0, limit }: Query,
  most = all.length,
): Item[] => all.slice(Number(offset), Number(offset) + Number(limit ?? most));
