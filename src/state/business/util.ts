import { createReducer } from "@reduxjs/toolkit";
import { setKeyboardHeight } from "../keyboard";

/** What the business app knows of the phone. */
export const util = createReducer({ keyboardHeight: 0 }, (on) =>
  on.addCase(setKeyboardHeight, (util, { payload }) => {
    util.keyboardHeight = payload.keyboardHeight;
  }),
);
