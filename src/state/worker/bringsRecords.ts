import type { Action } from "@reduxjs/toolkit";
import type { WorkerTables } from "../schemas/worker";

type Answer<Name extends keyof WorkerTables> = Action<string> & {
  response: { entities: Pick<WorkerTables, Name> & Partial<WorkerTables>; result: unknown };
};

/** Matches every answer with records of this table, whatever was asked. */
export const bringsRecords =
  <Name extends keyof WorkerTables>(table: Name) =>
  (action: Action): action is Answer<Name> =>
    Boolean((action as Partial<Answer<Name>>).response?.entities?.[table]);
