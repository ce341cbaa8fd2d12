import type { Action } from "@reduxjs/toolkit";
import type { ApiFailureAction } from "../api/call";
import { merge, replace } from "../merge";
import type { WorkerTables } from "../schemas/worker";
import { accepted } from "./account/accepted";
import { SignInActions } from "./account/signIn";
import { GigActions } from "./gigs/gigs";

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

/** They always arrive complete, so what an answer lacks is gone. */
const completeTables = {
  workHistory: {},
  references: {},
  myRoles: {},
  workerRoles: {},
  workerEquipments: {},
} satisfies Partial<WorkerTables>;

const noRecords = {
  ...keptTypes,
  ...completeTables,
  skills: {},
  FeedAbuseType: {},
  offers: {},
  gigs: {},
  locations: {},
  interviews: {},
  earnings: {},
  methods: {},
  workplaces: {},
  favorites: {},
  terms: {},
} satisfies Partial<WorkerTables>;

/** Records from the servers, by id. `user` is absent until somebody signs in. */
export type WorkerEntitiesState = Pick<WorkerTables, keyof typeof noRecords> & {
  user?: WorkerTables["user"];
};

export const defaultEntitiesState: WorkerEntitiesState = noRecords;

type Answer = Action & { response?: { entities?: Partial<WorkerTables> } };

/** A plain function: `createReducer` would walk through all records after every answer. */
export function entities(state = defaultEntitiesState, action: Answer): WorkerEntitiesState {
  if (SignInActions.setUserData.match(action)) {
    return { ...state, user: action.payload.usersObject };
  }
  if (isGone(action)) {
    const { [action.payload.shiftId]: _gone, ...gigs } = state.gigs;
    return { ...state, gigs };
  }
  const { user, workHistory, workerEquipments } = state;
  const own = { user, workHistory, workerEquipments };
  const changed = accepted(own, action);
  let next = changed === own ? state : { ...state, ...changed };
  for (const [name, fresh] of Object.entries(action.response?.entities ?? {})) {
    // Pages and events have done their work once their records are here.
    if (name !== "user" && !(name in noRecords)) continue;
    const held = next[name as keyof WorkerEntitiesState];
    const table = isComplete(name, held, fresh) ? replace(held, fresh) : merge(held, fresh);
    if (table !== held) next = { ...next, [name]: table };
  }
  return next;
}

/** The gig is no more. Without its record no list shows it. */
const isGone = (action: Action): action is Action & { payload: { shiftId: number } } =>
  action.type === GigActions.getGig.failure.type && (action as ApiFailureAction).errorCode === 404;

/** Of users, only the signed-in one is kept, never somebody before. */
const isComplete = (name: string, held: object = {}, fresh: object) =>
  name in completeTables || (name === "user" && Object.keys(held).some((id) => !(id in fresh)));
