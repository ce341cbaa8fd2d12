import { type Action, createAction } from "@reduxjs/toolkit";
import { appInfo } from "#/platform/build/appInfo";
import { isProApp } from "#/platform/build/client";
import { device } from "#/platform/device/device";
import { renewPushToken } from "#/platform/pushes/pushes";
import { tell } from "#/platform/services/tell";
import { storage } from "#/platform/storage/storage";
import { type ApiResult, type Call, nothingToAsk } from "./api/call";
import { noAnswer } from "./api/exchange";
import { json, request } from "./api/request";
import { ANSWER_MAY_TAKE_MS, atMost } from "./atMost";
import type { Dispatch, Thunk } from "./dispatch";
import {
  clearAllDataInDeviceStorage,
  currentSession,
  isImpersonation,
  removeAuthToken,
  startNewSession,
} from "./session";
import { UtilActions } from "./util";

type LogoutBody = { appId: string; os: "ios" | "android"; removeDevices: boolean };

export const logout = request(
  "LOGOUT",
  (body: LogoutBody): Call => ({ endpoint: "logout", method: "POST", headers: json, body }),
);

/** Whether the session still stands. No slice hears the answer. */
export const checkSession = request("CHECK_SESSION", (): Call => ({ endpoint: "me" }));

/** Resets the store. */
export const clearData = createAction("CLEAR_DATA");

/** The actions at which both stores forget who was signed in. */
export const isSignOut = ({ type }: Action) =>
  type === logout.success.type || type === clearData.type;

let underWay: Promise<void> | undefined;

/**
 * Signs out, even when the server can't be reached. A second call during the first waits for the
 * same sign-out: another one could end the session that follows.
 */
export const signOut = (): Thunk<Promise<void>, State> => (dispatch, getState) => {
  underWay ??= endSession(dispatch, getState()).finally(() => {
    underWay = undefined;
  });
  return underWay;
};

type State = { impersonation: Parameters<typeof isImpersonation>[0]; me: { id: number | null } };

async function endSession(dispatch: Dispatch, { impersonation }: State) {
  // From here on, answers that are still under way are ignored and a restart finds nobody signed in.
  // Only the logout request still carries the token.
  startNewSession();
  void storage.set("getsOldPushes", "true");
  tell("branch logout", {});
  tell("bugsnag logout", {});
  tell("crashlytics logout", {});
  if (isProApp) tell("facebook logout", {});
  // Whom a staff member has acted as goes on getting notifications on their own phone.
  const removeDevices = !isImpersonation(impersonation);
  const body = { appId: appInfo.bundleId, os: device.os, removeDevices };
  const told = dispatch(logout(body));
  void removeAuthToken();
  await atMost(ANSWER_MAY_TAKE_MS, told);
  await clearAllDataInDeviceStorage();
  dispatch(clearData());
  void dispatch(endOldPushes());
}

let renewal: Promise<unknown> = Promise.resolve();

/**
 * What is for the last user can go on arriving until the phone has a new token: the servers may not know of
 * the sign-out, nor the chat. That needs a connection, and on an iPhone somebody who is signed in: call it
 * again then, and at each return to the app.
 */
export const endOldPushes = (): Thunk<Promise<ApiResult>, State> => (dispatch, getState) => {
  async function renew(): Promise<ApiResult> {
    // Whoever is leaving must not get the new one.
    await underWay;
    if ((await storage.get("getsOldPushes")) === null) return nothingToAsk;
    const session = currentSession();
    const { me, impersonation } = getState();
    const isSignedIn = me.id !== null && !isImpersonation(impersonation);
    const token = await renewPushToken(isSignedIn).catch(console.error);
    if (!token || session.aborted) return { type: "", ...noAnswer() };
    await storage.remove("getsOldPushes");
    dispatch(UtilActions.setFcmToken(token));
    return nothingToAsk;
  }
  // A second one at the same time would delete the token of the first.
  const ended = renewal.then(renew);
  renewal = ended;
  return ended;
};
