import { createAction, createReducer, isAnyOf } from "@reduxjs/toolkit";
import type { Thunk } from "./dispatch";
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
  links: WaitingLink[];
  passedReferredByCode: string;
};

type Data = Record<string, unknown>;

/** A link that was opened, until a screen takes it. */
export type WaitingLink = {
  url?: string;
  /** What the link service knows of it. */
  params?: Data;
  /** Was opened already, and only its parameters are new. */
  isKnown?: boolean;
};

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
  links: [],
  passedReferredByCode: "",
};

/**
 * A sign-out changes nothing about the phone, and its push tokens come only once. A link that still waits
 * is for whoever signs in next: each sign-in begins with a sign-out.
 */
export function utilAfterSignOut(util: UtilState): UtilState {
  const { keyboardHeight, locPermission, apnToken, fcmToken, links } = util;
  return { ...unknown, keyboardHeight, locPermission, apnToken, fcmToken, links };
}

const fact = setterOf<UtilState>();

export const UtilActions = {
  setKeyboardHeight: fact("SET_KEYBOARD_HEIGHT", "keyboardHeight"),
  setLocationPermission: fact("SET_LOCATION_PERMISSION", "locPermission"),
  setApnToken: fact("SET_APN_TOKEN", "apnToken"),
  setFcmToken: fact("SET_FCM_TOKEN", "fcmToken"),
  setLinks: fact("SET_LINKS", "links"),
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

type Holder = { util: UtilState };

export const addLink =
  (link: WaitingLink): Thunk<void, Holder> =>
  (dispatch, getState) => {
    dispatch(UtilActions.setLinks([...getState().util.links, link]));
  };

/** Offers each waiting link to `take`, which returns whether it took it. */
export const takeLinks =
  (take: (link: WaitingLink) => boolean): Thunk<void, Holder> =>
  (dispatch, getState) => {
    const { links } = getState().util;
    const left = links.filter((link) => !take(link));
    if (left.length < links.length) dispatch(UtilActions.setLinks(left));
  };
