import { createAction } from "@reduxjs/toolkit";
import { appInfo } from "#/platform/appInfo";
import { device } from "#/platform/device";
import { storage } from "#/platform/storage";
import type { Call } from "./api/call";
import { json, request } from "./api/request";
import { atMost } from "./atMost";
import type { Dispatch, Thunk } from "./dispatch";
import { clearAllDataInDeviceStorage, startNewSession } from "./session";

type LogoutBody = { appId: string; os: "ios" | "android"; removeDevices: boolean };

export const logout = request(
  "LOGOUT",
  (body: LogoutBody): Call => ({ endpoint: "logout", method: "POST", headers: json, body }),
);

/** Resets the store: only the type tables survive, and whether the sign-up track is on. */
export const clearData = createAction("CLEAR_DATA");

const SERVER_MAY_TAKE_MS = 4_000;

let underWay: Promise<void> | undefined;

/**
 * Ends the session, whatever the server says: on a dead connection the button must work too. Whoever
 * asks while one is under way waits for that one, since a second could end the session that follows.
 * The screen that asked leads on to `Tutorial`.
 */
export const signOut = (): Thunk<Promise<void>> => (dispatch) => {
  underWay ??= endSession(dispatch).finally(() => {
    underWay = undefined;
  });
  return underWay;
};

async function endSession(dispatch: Dispatch) {
  // Whatever else is under way counts for nothing from here on, and a restart finds nobody signed in;
  // only the logout still takes the token along.
  startNewSession();
  const body = { appId: appInfo.bundleId, os: device.os, removeDevices: true };
  const told = dispatch(logout(body));
  void storage.remove("token");
  await atMost(SERVER_MAY_TAKE_MS, told);
  await clearAllDataInDeviceStorage();
  dispatch(clearData());
}
