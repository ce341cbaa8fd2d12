/*
 * Folds the answers to login and profile requests into the state of the signed-in worker.
 * Successful answers are merged over what is there, so a field missing from the new record keeps
 * its old value. One stored experiment also decides whether a user without a worker profile is let
 * in.
 */
import { createReducer } from "@reduxjs/toolkit";
import { strings } from "#/strings/tableA";
import { MISSING_AUTH_TOKEN } from "../api/call";
import { ExperimentActions, type MeExperiments, storeExperiment } from "../experiments";
import { WorkerActions } from "./actions";
import { type LoginRecord, loginRecordOf } from "./loginRecord";

/** The signed-in worker's own state. */
export type WorkerMeState = Partial<Omit<LoginRecord, "id" | "isLoggedIn" | "loginError">> & {
  id: number | null;
  /** Null before anything is known. */
  isLoggedIn: boolean | null;
  loginError: string | null;
  experiments: MeExperiments;
};

export const signedOut: WorkerMeState = {
  id: null,
  isLoggedIn: null,
  loginError: null,
  experiments: {},
};

export const me = createReducer(signedOut, (builder) => {
  builder
    .addCase(WorkerActions.login.started, (state) => {
      state.loginError = null;
    })
    .addCase(WorkerActions.login.success, (state, { response }) => {
      Object.assign(state, loginRecordOf(response.entities.user?.[response.result]));
    })
    .addCase(WorkerActions.login.failure, (state, { error }) => {
      state.isLoggedIn = false;
      state.loginError = error;
    })
    .addCase(WorkerActions.getMe.success, (state, { response }) => {
      const user = response.entities.user?.[response.result];
      // The experiment counts only if its answer was stored before this one; otherwise a user
      // without a worker ends up logged out with an error.
      if (user?.worker || state.experiments.CorvaneSignUp?.corvaneSignUpEnabled === true) {
        Object.assign(state, loginRecordOf(user));
      } else {
        state.isLoggedIn = false;
        state.loginError = strings.no_worker_profile_associated;
      }
    })
    .addCase(WorkerActions.getMe.failure, (state) => {
      // Unlike a failed login, a failed read leaves `isLoggedIn` as it was, so a lost connection
      // signs nobody out.
      state.loginError = null;
    })
    .addCase(WorkerActions.setUserData, (state, { payload }) => {
      Object.assign(state, payload.loginObject);
    })
    .addCase(MISSING_AUTH_TOKEN, (state) => {
      // Only the login flag and the error change here; `id` and the experiments stay.
      state.isLoggedIn = false;
      state.loginError = null;
    })
    .addCase(ExperimentActions.getMeExperiment.success, storeExperiment);
});
