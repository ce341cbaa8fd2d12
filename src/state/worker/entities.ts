import { createReducer, original } from "@reduxjs/toolkit";
import { merge } from "../merge";
import type { Normalized } from "../schemas/normalize";
import type { WorkerTables } from "../schemas/worker";
import { WorkerActions } from "./actions";

/** The type tables that survive a sign-out. */
export const keptTypes = {
  roles: {},
  externalRoles: {},
  paymentMethodTypes: {},
  paymentMethodStatuses: {},
  shiftCancellationReasonTypes: {},
  regions: {},
  equipments: {},
} satisfies Partial<WorkerTables>;

const emptyTypes = { ...keptTypes, skills: {}, FeedAbuseType: {} };

/** Records from the servers, by id. `user` is absent until somebody signs in. */
export type WorkerEntitiesState = Pick<WorkerTables, keyof typeof emptyTypes> & {
  user?: WorkerTables["user"];
};

export const defaultEntitiesState: WorkerEntitiesState = emptyTypes;

type Answer = { type: string; response: Normalized<WorkerTables> };

const bringsRecords = (action: { type: string }): action is Answer =>
  Boolean((action as Partial<Answer>).response?.entities);

export const entities = createReducer(defaultEntitiesState, (builder) => {
  builder
    .addCase(WorkerActions.setUserData, (state, { payload }) => {
      state.user = payload.usersObject;
    })
    .addMatcher(bringsRecords, (draft, { response }) => {
      const { types, ...tables } = response.entities;
      const state = original(draft) as WorkerEntitiesState;
      return merge(tables.user ? withoutOthers(state, tables.user) : state, tables);
    });
});

/** Only the signed-in person's record is kept, never that of somebody before. */
function withoutOthers(state: WorkerEntitiesState, fresh: WorkerTables["user"]) {
  const isAlone = Object.keys(state.user ?? {}).every((id) => id in fresh);
  return isAlone ? state : { ...state, user: {} };
}
