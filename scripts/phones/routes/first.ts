/** Of a list or a table. Without any, the check would look at an empty screen. */
export function first<Value>(records: Record<string, Value> | readonly Value[] | null | undefined) {
  const [record] = Object.values(records ?? {});
  if (record === undefined) throw new Error("The app has no such record.");
  return record as NonNullable<Value>;
}
