import { device } from "../device/device";

const HEIGHT = device.os === "ios" ? 260 + device.insets.bottom : 270;

/** In a browser buttons get the focus too. */
export const isTextField = (target: unknown) =>
  target instanceof HTMLTextAreaElement ||
  (target instanceof HTMLInputElement && !["checkbox", "radio", "range"].includes(target.type));

export const isKeyboardUp = () => isTextField(document.activeElement);

let isPressed = false;
document.addEventListener("pointerdown", () => {
  isPressed = true;
});
document.addEventListener("pointerup", () => {
  isPressed = false;
});

/** A browser has no on-screen keyboard. It counts as shown while a text field has the focus. */
export function onKeyboard(listener: (height: number) => void): () => void {
  const tell = () => listener(isKeyboardUp() ? HEIGHT : 0);
  const onFocus = (event: FocusEvent) => {
    if (isTextField(event.target)) tell();
  };
  const onBlur = (event: FocusEvent) => {
    if (isTextField(event.relatedTarget)) return;
    // Pressing a button doesn't hide a phone's keyboard. If the layout moved during the press, the
    // button would be gone from under the pointer.
    if (isPressed) document.addEventListener("pointerup", () => setTimeout(tell), { once: true });
    else setTimeout(tell);
  };
  document.addEventListener("focusin", onFocus);
  document.addEventListener("focusout", onBlur);
  return () => {
    document.removeEventListener("focusin", onFocus);
    document.removeEventListener("focusout", onBlur);
  };
}

export const hideKeyboard = () => (document.activeElement as HTMLElement | null)?.blur();
