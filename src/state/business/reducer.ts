import { type Action, combineReducers } from "@reduxjs/toolkit";
import { impersonation } from "../impersonation";
import { router } from "../router";
import { isSignOut } from "../signOut";
import { socialSlices } from "../social/slices";
import { util, utilAfterSignOut } from "../util";
import { organizationEntities, typeEntities } from "./entities";
import { me } from "./me";

const slices = combineReducers({
  organizationEntities,
  typeEntities,
  me,
  impersonation,
  router,
  util,
  ...socialSlices,
});

export type BusinessAppState = ReturnType<typeof slices>;

export function businessRootReducer(state: BusinessAppState | undefined, action: Action) {
  return slices(state && isSignOut(action) ? survivingSignOut(state) : state, action);
}

/** The type tables are the same for everybody, and the phone and the current route haven't changed. */
const survivingSignOut = ({ typeEntities, router, util }: BusinessAppState) => ({
  typeEntities,
  router,
  util: utilAfterSignOut(util),
});
