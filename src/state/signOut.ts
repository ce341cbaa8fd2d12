import { createAction } from "@reduxjs/toolkit";
import { appInfo } from "#/platform/appInfo";
import { device } from "#/platform/device";
import type { Call } from "./api/call";
import { json, request } from "./api/request";
import type { Dispatch, Thunk } from "./dispatch";
import { clearAllDataInDeviceStorage } from "./session";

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
  const body = { appId: appInfo.bundleId, os: device.os, removeDevices: true };
  const enough = new Promise((done) => setTimeout(done, SERVER_MAY_TAKE_MS));
  await Promise.race([dispatch(logout(body)), enough]);
  await clearAllDataInDeviceStorage();
  dispatch(clearData());
}
