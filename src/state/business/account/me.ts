import { createReducer } from "@reduxjs/toolkit";
import type { OrgUser } from "#/domain/records/organization";
import { MISSING_AUTH_TOKEN } from "../../api/call";
import { ExperimentActions, type MeExperiments } from "../../experiments";
import { replace } from "../../merge";
import type { BusinessTables } from "../../schemas/business";
import type { Normalized } from "../../schemas/normalize";
import { type OwnChanges, SignInActions } from "./signIn";

/** The signed-in user of a business. */
export type BusinessMeState = {
  id: number | null;
  /** The business that the app works for: the first one that the sign-in named. */
  organizationId: number | null;
  user: OrgUser | null;
  isLoggedIn: boolean | null;
  /** False once a session could not be restored. */
  isAutoLoggedIn: boolean | null;
  loginError: string | null;
  photoUrl: string | null;
  title: string | null;
  firstName: string;
  lastName: string;
  experiments: MeExperiments;
};

/** The `loginError` of a user who has yet to tell us about their business. */
export const NO_BUSINESS = "No business associated with this account";

const signedOut: BusinessMeState = {
  id: null,
  organizationId: null,
  user: null,
  isLoggedIn: null,
  isAutoLoggedIn: null,
  loginError: null,
  photoUrl: null,
  title: null,
  firstName: "",
  lastName: "",
  experiments: {},
};

export const me = createReducer(signedOut, (builder) => {
  builder
    .addCase(SignInActions.login.started, (state) => {
      state.loginError = null;
    })
    .addCase(SignInActions.login.success, (state, { response }) => signIn(state, response))
    .addCase(SignInActions.login.failure, (state, { error }) => {
      state.isLoggedIn = false;
      state.loginError = error;
    })
    .addCase(SignInActions.getMe.success, (state, { response }) => signIn(state, response))
    .addCase(SignInActions.updateMe.success, (state, { payload }) => accept(state, payload))
    .addCase(SignInActions.updateMeOrgUser.success, (state, { payload }) => accept(state, payload))
    .addCase(SignInActions.getMe.failure, (state) => {
      state.loginError = null;
      state.isAutoLoggedIn = false;
    })
    .addCase(MISSING_AUTH_TOKEN, (state) => {
      state.isLoggedIn = false;
      state.loginError = null;
    })
    .addCase(ExperimentActions.getMeExperiment.success, (state, { response, payload }) => {
      state.experiments[payload.experimentName] = response;
    });
});

/** What was saved shows at once, also when the user can't be read again. */
function accept(state: BusinessMeState, changes: OwnChanges) {
  const { title, firstName, lastName } = { ...state, ...changes };
  Object.assign(state, { title, firstName, lastName });
  if (state.user) Object.assign(state.user, changes);
}

function signIn(state: BusinessMeState, { entities, result }: Normalized<BusinessTables>) {
  const user = entities.orgUser?.[result];
  if (!user) return;
  const businesses = user.organizations ?? [];
  const held = businesses.find((id) => id === state.organizationId);
  // It is read again at each return to the app, which must not change the business under the user.
  if (held === undefined && state.isLoggedIn) return;
  const organizationId = held ?? businesses[0];
  state.id = user.id;
  state.user = replace(state.user, user);
  if (organizationId === undefined) {
    state.isLoggedIn = false;
    state.isAutoLoggedIn = false;
    state.loginError = NO_BUSINESS;
    return;
  }
  state.isLoggedIn = true;
  state.loginError = null;
  state.organizationId = organizationId;
  state.photoUrl = user.photoUrl ?? null;
  state.title = entities.organizations?.[organizationId]?.OrganizationUser?.title ?? null;
  state.firstName = user.firstName ?? "";
  state.lastName = user.lastName ?? "";
}
