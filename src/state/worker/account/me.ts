/*
 * Keeps the session and the profile fields of the signed-in worker in one flat state. Answers with
 * a normalized user reach it through the `bringsRecords` matcher, whichever request asked;
 * `createNewUser` has its own case because its response is the bare user. Both ways end in
 * `accept`, which copies the known fields and marks the worker as signed in, or in `refuse`, which
 * does the opposite and may leave an error. Starting a sign-in, or failing to read the profile,
 * clears the error and leaves `isLoggedIn` alone.
 */
import { createReducer } from "@reduxjs/toolkit";
import type { User } from "#/domain/records/user";
import { strings } from "#/strings/tableA";
import { MISSING_AUTH_TOKEN } from "../../api/call";
import { ExperimentActions, type MeExperiments, storeExperiment } from "../../experiments";
import { PhoneVerificationActions } from "../../phoneVerification";
import { bringsRecords } from "../bringsRecords";
import { ProfileActions } from "./profile";
import { RoleActions } from "./roles";
import { SignInActions } from "./signIn";

/** The signed-in worker's own state. */
export type WorkerMeState = {
  id: number | null;
  /** Null before anything is known. */
  isLoggedIn: boolean | null;
  loginError: string | null;
  experiments: MeExperiments;

  firstName: string;
  lastName: string;
  email: string;
  phone: string | null;
  phoneVerified: boolean | null;
  isFeedActivated: boolean;

  w9Verified: boolean | null;
  approved: boolean | null;
  fthEligibility: boolean | null;
  archived: boolean | null;
  termsAccepted: boolean | null;
  formattedUserAddress: string;
  addressLatitude: number;
  addressLongitude: number;
  /** Picks the warnings before a cancellation, see `NCNS_EXPERIMENT_GROUP`. 0 for none. */
  groupId: number;

  /** Null until the worker sorts their roles. */
  rolesOrder: number[] | null;
};

/**
 * Serves as the initial state and also as the source of defaults in `known`, so a value changed
 * here also changes what a null from the servers turns into.
 */
export const signedOut: WorkerMeState = {
  id: null,
  isLoggedIn: null,
  loginError: null,
  experiments: {},
  firstName: "",
  lastName: "",
  email: "",
  phone: null,
  phoneVerified: null,
  isFeedActivated: false,
  w9Verified: null,
  approved: null,
  fthEligibility: null,
  archived: null,
  termsAccepted: null,
  formattedUserAddress: "",
  addressLatitude: 0,
  addressLongitude: 0,
  groupId: 0,
  rolesOrder: null,
};

export const me = createReducer(signedOut, (on) =>
  on
    .addCase(SignInActions.login.started, forgetError)
    .addCase(SignInActions.socialLogin.started, forgetError)
    .addCase(SignInActions.cleanLoginError, forgetError)
    .addCase(ProfileActions.getMe.failure, forgetError)
    .addCase(SignInActions.login.failure, (me, { error }) => refuse(me, error))
    .addCase(SignInActions.socialLogin.failure, (me, { error }) => refuse(me, error))
    .addCase(MISSING_AUTH_TOKEN, (me) => refuse(me, null))
    .addCase(SignInActions.createNewUser.success, (me, { response }) => accept(me, response))
    .addCase(SignInActions.setUserData, (me, { payload: { usersObject, loginObject } }) => {
      const user = usersObject[loginObject.id ?? ""];
      if (user) accept(me, user);
      // Written last, so the record wins over the user wherever both have a field, also with a
      // null. It sets `isLoggedIn` even if the table had no such user.
      Object.assign(me, loginObject);
    })
    .addCase(PhoneVerificationActions.verifyPhone.success, (me, { response }) => {
      // Unlike in `accept`, a field missing from this answer clears the stored one.
      me.phone = response.phone ?? null;
      me.phoneVerified = response.phoneVerified ?? null;
    })
    .addCase(RoleActions.setRolesOrder, (me, { payload }) => {
      me.rolesOrder = payload;
    })
    .addCase(ExperimentActions.getMeExperiment.success, storeExperiment)
    .addCase(ExperimentActions.recallExperiments, (me, { payload }) => {
      // The recalled experiments only fill gaps: one that is already in the state, perhaps from a
      // fresh answer, is not overwritten by an older copy.
      me.experiments = { ...payload, ...me.experiments };
    })
    .addMatcher(bringsRecords("user"), (me, { type, response }) => {
      // The table can hold several users; `result` names the one that the answer is about.
      const user = response.entities.user[response.result as number];
      if (!user) return;
      const isOnTrack = me.experiments.CorvaneSignUp?.corvaneSignUpEnabled === true;
      // All three conditions must hold for a refusal. A login answer without a worker is accepted,
      // for example, because its type isn't in `asksForWorker`; so is a `getMe` answer while the
      // sign-up experiment is on.
      if (!user.worker && !isOnTrack && asksForWorker.has(type)) {
        refuse(me, strings.no_worker_profile_associated);
      } else {
        accept(me, user);
      }
    }),
);

/** Whose answer lacks the worker only where there is none. */
const asksForWorker = new Set([
  ProfileActions.getMe.success.type,
  ProfileActions.updateMe.success.type,
]);

function forgetError(me: WorkerMeState) {
  me.loginError = null;
}

/**
 * With a null error the worker is signed out without a message, as happens when the token is
 * missing.
 */
function refuse(me: WorkerMeState, error: string | null) {
  me.isLoggedIn = false;
  me.loginError = error;
}

/** What the answer lacks stays as it was: not every request asks for everything. */
function accept(me: WorkerMeState, user: User) {
  const { id, firstName, lastName, email, phone, phoneVerified, isFeedActivated } = user;
  // Picks the fields by name, so that the nested records of the user don't end up in this state.
  const own = { id, firstName, lastName, email, phone, phoneVerified, isFeedActivated };
  // `known` drops what is `undefined` and swaps null for the default: a `firstName` of null
  // becomes "", while an absent one leaves the stored name.
  Object.assign(me, known(own), known(ofWorker(user)), { isLoggedIn: true, loginError: null });
}

/**
 * Without a worker it gives nothing, so earlier worker fields stay. With one, the address,
 * coordinates and group get a value even if the answer lacks them: no coordinates become 0, and a
 * lone `line1` is used without a trailing space.
 */
function ofWorker({ worker }: User): Partial<WorkerMeState> {
  if (!worker) return {};
  const { line1, line2 } = worker.address ?? {};
  return {
    w9Verified: worker.w9Verified,
    approved: worker.approved,
    fthEligibility: worker.fthEligibility,
    archived: worker.workerArchived,
    termsAccepted: worker.termsAccepted,
    formattedUserAddress: [line1, line2].filter(Boolean).join(" "),
    addressLatitude: Number(worker.addressLatitude ?? 0),
    addressLongitude: Number(worker.addressLongitude ?? 0),
    groupId: worker.groupId ?? 0,
  };
}

/** The servers write null where they know nothing, as before somebody signs in. */
const known = (fields: Partial<Record<keyof WorkerMeState, unknown>>) =>
  Object.fromEntries(
    Object.entries(fields)
      .filter(([, value]) => value !== undefined)
      .map(([name, value]) => [name, value ?? signedOut[name as keyof WorkerMeState]]),
  );
