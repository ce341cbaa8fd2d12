import { createReducer, original } from "@reduxjs/toolkit";
import { merge } from "../merge";
import type { Normalized } from "../schemas/normalize";
import type { WorkerTables } from "../schemas/worker";
import { WorkerActions } from "./actions";

/** The type tables that a sign-out leaves in place. */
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

/** The records that the servers returned, by id. `user` is absent until somebody signs in. */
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

/** One person at a time is signed in here, and no record of another may stay behind. */
function withoutOthers(state: WorkerEntitiesState, fresh: WorkerTables["user"]) {
  const isAlone = Object.keys(state.user ?? {}).every((id) => id in fresh);
  return isAlone ? state : { ...state, user: {} };
}
