import { hideKeyboard, isKeyboardUp } from "../inputs/keyboard";
import { device } from "./device";

/** Escape is the phone's back key. */
export function hearBackKey(press: () => boolean): () => void {
  function onKeyDown(event: KeyboardEvent) {
    // A system dialog keeps the key to itself.
    if (event.key !== "Escape" || document.querySelector("dialog[open]")) return;
    // On Android the first press only hides the keyboard, and the app hears nothing of it.
    if (device.os === "android" && isKeyboardUp()) hideKeyboard();
    else press();
  }
  // Text fields let no key through, so it is heard on its way to them.
  document.addEventListener("keydown", onKeyDown, { capture: true });
  return () => document.removeEventListener("keydown", onKeyDown, { capture: true });
}
