/** A page of a list, with the number of all. */
export const pageOf = <Item>(
  all: Item[],
  { offset = 0, limit = 100 }: Record<string, unknown>,
) => ({
  count: all.length,
  rows: all.slice(Number(offset), Number(offset) + Number(limit)),
});
