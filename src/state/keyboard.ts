import { createAction } from "@reduxjs/toolkit";

/** The height of the on-screen keyboard, 0 while it is hidden. */
export const setKeyboardHeight = createAction("SET_KEYBOARD_HEIGHT", (keyboardHeight: number) => ({
  payload: { keyboardHeight },
}));
