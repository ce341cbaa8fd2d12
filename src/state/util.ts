import { createAction, createReducer, isAnyOf } from "@reduxjs/toolkit";
import { setterOf } from "./setter";

/** What both apps know of the phone, and what a push or a link asks the home scene to open. */
export type UtilState = {
  /** 0 while the keyboard is hidden. */
  keyboardHeight: number;
  locPermission: string;
  apnToken: string;
  fcmToken: string;
  /** Rises with each push that opens a shift, so that the same one can be opened twice in a row. */
  notificationIndex: number;
  /** 0 for none. */
  pushShiftId: number;
  toScene: string | null;
  toSceneWithParams: Data;
  /** What came with the push behind the last of these requests. */
  PNData: Data | null;
  passedReferredByCode: string;
};

type Data = Record<string, unknown>;

const unknown: UtilState = {
  keyboardHeight: 0,
  locPermission: "",
  apnToken: "",
  fcmToken: "",
  notificationIndex: 0,
  pushShiftId: 0,
  toScene: null,
  toSceneWithParams: {},
  PNData: null,
  passedReferredByCode: "",
};

/** A sign-out changes nothing about the phone, and its push tokens come only once. */
export function utilAfterSignOut(util: UtilState): UtilState {
  const { keyboardHeight, locPermission, apnToken, fcmToken } = util;
  return { ...unknown, keyboardHeight, locPermission, apnToken, fcmToken };
}

const fact = setterOf<UtilState>();

export const UtilActions = {
  setKeyboardHeight: fact("SET_KEYBOARD_HEIGHT", "keyboardHeight"),
  setLocationPermission: fact("SET_LOCATION_PERMISSION", "locPermission"),
  setApnToken: fact("SET_APN_TOKEN", "apnToken"),
  setFcmToken: fact("SET_FCM_TOKEN", "fcmToken"),
  setReferredByCode: fact("SET_REFERRED_BY_CODE", "passedReferredByCode"),

  goToDetail: createAction("GO_TO_DETAIL", (shiftId: number, data: Data = {}) => ({
    payload: { pushShiftId: shiftId, PNData: data },
  })),
  navigateToScene: createAction(
    "NAVIGATE_TO_SCENE",
    (scene: string | null, params: Data = {}, data: Data = {}) => ({
      payload: {
        toScene: scene,
        toSceneWithParams: params,
        PNData: data,
        // Nothing is left to open.
        ...(scene === null && { pushShiftId: 0 }),
      },
    }),
  ),
};

export const util = createReducer(unknown, (on) =>
  on
    .addMatcher(isAnyOf(...Object.values(UtilActions)), (util, { payload }) =>
      Object.assign(util, payload),
    )
    .addMatcher(UtilActions.goToDetail.match, (util) => {
      util.notificationIndex += 1;
    }),
);
