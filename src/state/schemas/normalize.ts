/**
 * The servers send nested records. Normalising moves each one into the table of its kind, and
 * leaves its id in its place.
 */

export type Id = number | string;
export type Table<Item> = Record<Id, Item>;

export type Normalized<Tables, Result = Id> = { entities: Partial<Tables>; result: Result };

export type Schema<Response = unknown> = {
  table: string;
  /** The field that identifies a record. */
  id: string;
  fields: Record<string, Schema>;
  /** A field that must never be stored. */
  secret?: string;
  isList: boolean;
  /** Type only: the result of normalising by this schema. */
  response?: Response;
};

/** The key of records without an id, such as a page of offers. Each is alone in its table. */
export const NO_ID = "none";

export function entity<Tables>(
  table: keyof Tables & string,
  options: Partial<Pick<Schema, "id" | "fields" | "secret">> = {},
): Schema<Normalized<Tables>> {
  return { table, id: "id", fields: {}, ...options, isList: false };
}

export function listOf<Tables>(
  schema: Schema<Normalized<Tables>>,
): Schema<Normalized<Tables, Id[]>> {
  return { ...schema, isList: true } as Schema<Normalized<Tables, Id[]>>;
}

type Item = Record<string, unknown>;

const { isArray } = Array;
type Tables = Record<string, Table<Item>>;

/** Takes the answer apart where it stands: copies would cost more than reading it did. */
export function normalize<Response>(answer: unknown, schema: Schema<Response>): Response {
  // An empty list has to be told from an answer that says nothing of this table.
  const entities: Tables = schema.isList ? { [schema.table]: {} } : {};
  const result = replace(schema.isList ? (answer ?? []) : answer, schema, entities);
  return { entities, result } as Response;
}

/** Moves the records into their tables and returns the id, or the list of ids, to leave behind. */
function replace(value: unknown, schema: Schema, entities: Tables): unknown {
  if (typeof value !== "object" || value === null) return value;
  if (!isArray(value)) return file(value as Item, schema, entities);
  if (!schema.isList) return value;
  const ids: unknown[] = [];
  for (const item of value) {
    const id = replace(item, schema, entities);
    if (id !== undefined && id !== null) ids.push(id);
  }
  return ids;
}

function file(item: Item, schema: Schema, entities: Tables): Id | undefined {
  if (schema.secret) delete item[schema.secret];
  for (const field in schema.fields) {
    const nested = schema.fields[field];
    if (nested && item[field]) item[field] = replace(item[field], nested, entities);
  }
  const id = (item[schema.id] ?? undefined) as Id | undefined;
  entities[schema.table] ??= {};
  const table = entities[schema.table] as Table<Item>;
  const known = table[id ?? NO_ID];
  table[id ?? NO_ID] = known ? Object.assign(known, item) : item;
  return id;
}
