/** What the phones' engine knows beyond ES2022. It has no `toSorted`: sort a copy. */
interface ReadonlyArray<T> {
  findLast(is: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(is: (value: T, index: number) => unknown): number;
  with(index: number, value: T): T[];
}
interface Array<T> {
  findLast(is: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(is: (value: T, index: number) => unknown): number;
  with(index: number, value: T): T[];
}
