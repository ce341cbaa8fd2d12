import { type Action, createAction } from "@reduxjs/toolkit";
import { appInfo } from "#/platform/build/appInfo";
import { isProApp } from "#/platform/build/client";
import { device } from "#/platform/device/device";
import { renewPushToken } from "#/platform/pushes/pushes";
import { tell } from "#/platform/services/tell";
import { storage } from "#/platform/storage/storage";
import { type Call, isSuccess } from "./api/call";
import { json, request } from "./api/request";
import { ANSWER_MAY_TAKE_MS, atMost } from "./atMost";
import type { Dispatch, Thunk } from "./dispatch";
import {
  clearAllDataInDeviceStorage,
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

type State = { impersonation: Parameters<typeof isImpersonation>[0] };

async function endSession(dispatch: Dispatch, { impersonation }: State) {
  // From here on, answers that are still under way are ignored and a restart finds nobody signed in.
  // Only the logout request still carries the token.
  startNewSession();
  tell("branch logout", {});
  tell("bugsnag logout", {});
  tell("crashlytics logout", {});
  if (isProApp) tell("facebook logout", {});
  // Whom a staff member has acted as goes on getting notifications on their own phone.
  const removeDevices = !isImpersonation(impersonation);
  const body = { appId: appInfo.bundleId, os: device.os, removeDevices };
  const told = dispatch(logout(body));
  void removeAuthToken();
  const result = await atMost(ANSWER_MAY_TAKE_MS, told);
  await clearAllDataInDeviceStorage();
  dispatch(clearData());
  if (result && isSuccess(result)) return;
  await storage.set("getsOldPushes", "true");
  void dispatch(endOldPushes());
}

/**
 * If the servers don't know of a sign-out, the notifications of the last user go on arriving until the phone
 * has a new token. That needs a connection too: call it again at each return to the app.
 */
export const endOldPushes = (): Thunk<Promise<void>> => async (dispatch) => {
  if ((await storage.get("getsOldPushes")) === null) return;
  const token = await renewPushToken().catch(console.error);
  if (!token) return;
  await storage.remove("getsOldPushes");
  dispatch(UtilActions.setFcmToken(token));
};
