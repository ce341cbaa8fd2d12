/*
 * Keeps the worker app's state about the phone: the location permission, a text set by the action
 * defined here, and the keyboard height, set by an action from another module. They start as ""
 * and 0.
 */
import { createAction, createReducer } from "@reduxjs/toolkit";
import { setKeyboardHeight } from "../keyboard";

export const UtilActions = {
  setLocationPermission: createAction("SET_LOCATION_PERMISSION", (permission: string) => ({
    payload: { permission },
  })),
};

/** What the worker app knows of the phone. */
export const util = createReducer({ locPermission: "", keyboardHeight: 0 }, (on) =>
  on
    .addCase(UtilActions.setLocationPermission, (util, { payload }) => {
      util.locPermission = payload.permission;
    })
    .addCase(setKeyboardHeight, (util, { payload }) => {
      util.keyboardHeight = payload.keyboardHeight;
    }),
);
