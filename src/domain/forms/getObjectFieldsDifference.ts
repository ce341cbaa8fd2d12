type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields => typeof value === "object" && value !== null;

/** The names of the fields that differ from the old record, also of those in inner records. */
export const getObjectFieldsDifference = (now: Fields, before: Fields): string[] =>
  Object.entries(now).flatMap(([name, value]) => {
    const old = before[name];
    if (isRecord(value)) return getObjectFieldsDifference(value, isRecord(old) ? old : {});
    return value === old ? [] : [name];
  });
