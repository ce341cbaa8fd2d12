import { type Action, combineReducers } from "@reduxjs/toolkit";
import { impersonation } from "../impersonation";
import { router } from "../router";
import { isSignOut } from "../signOut";
import { organizationEntities, typeEntities } from "./entities";
import { me } from "./me";
import { util } from "./util";

const slices = combineReducers({
  organizationEntities,
  typeEntities,
  me,
  impersonation,
  router,
  util,
});

export type BusinessAppState = ReturnType<typeof slices>;

export function businessRootReducer(state: BusinessAppState | undefined, action: Action) {
  return slices(state && isSignOut(action) ? survivingSignOut(state) : state, action);
}

/** The type tables are the same for everybody, and the current route hasn't changed. */
const survivingSignOut = ({ typeEntities, router }: BusinessAppState) => ({ typeEntities, router });
