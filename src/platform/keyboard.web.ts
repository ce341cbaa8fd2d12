import { device } from "./device";

const HEIGHT = device.os === "ios" ? 260 + device.insets.bottom : 270;

const isTextField = (target: EventTarget | null) =>
  target instanceof HTMLTextAreaElement ||
  (target instanceof HTMLInputElement && !["checkbox", "radio", "range"].includes(target.type));

let isPressed = false;
document.addEventListener("pointerdown", () => {
  isPressed = true;
});
document.addEventListener("pointerup", () => {
  isPressed = false;
});

/** A browser has no keyboard of its own: the focus of a text field stands for it. */
export function onKeyboard(listener: (height: number) => void): () => void {
  const tell = () => listener(isTextField(document.activeElement) ? HEIGHT : 0);
  const onFocus = (event: FocusEvent) => {
    if (isTextField(event.target)) tell();
  };
  const onBlur = (event: FocusEvent) => {
    if (isTextField(event.relatedTarget)) return;
    // A press on a button leaves a phone's keyboard where it is. If the screen moved now, the finger
    // would let go of something else.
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
