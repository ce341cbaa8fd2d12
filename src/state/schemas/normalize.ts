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
type Tables = Record<string, Table<Item>>;

const isItem = (value: unknown): value is Item =>
  typeof value === "object" && value !== null && !Array.isArray(value);

export function normalize<Response>(answer: unknown, schema: Schema<Response>): Response {
  const entities: Tables = {};
  const result = replace(answer, schema, entities);
  return { entities, result } as Response;
}

/** Moves the records into their tables and returns the id, or the list of ids, to leave behind. */
function replace(value: unknown, schema: Schema, entities: Tables): unknown {
  if (schema.isList && Array.isArray(value)) {
    return value
      .map((item) => replaceOne(item, schema, entities))
      .filter((id) => id !== undefined && id !== null);
  }
  return replaceOne(value, schema, entities);
}

const replaceOne = (value: unknown, schema: Schema, entities: Tables) =>
  isItem(value) ? file(value, schema, entities) : value;

function file(item: Item, schema: Schema, entities: Tables): Id | undefined {
  const { table, id, fields, secret } = schema;
  const copy = { ...item };
  if (secret) delete copy[secret];
  for (const [field, nested] of Object.entries(fields)) {
    if (field in copy) copy[field] = replace(copy[field], nested, entities);
  }
  const own = (item[id] ?? undefined) as Id | undefined;
  const key = own ?? NO_ID;
  entities[table] ??= {};
  entities[table][key] = { ...entities[table][key], ...copy };
  return own;
}
