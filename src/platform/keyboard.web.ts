import { device } from "./device";

const HEIGHT = device.os === "ios" ? 260 + device.insets.bottom : 270;

const isTextField = (target: EventTarget | null) =>
  target instanceof HTMLTextAreaElement ||
  (target instanceof HTMLInputElement && !["checkbox", "radio", "range"].includes(target.type));

/** A browser has no keyboard of its own: the focus of a text field stands for it. */
export function onKeyboard(listener: (height: number) => void): () => void {
  const onFocus = (event: FocusEvent) => {
    if (isTextField(event.target)) listener(HEIGHT);
  };
  const onBlur = (event: FocusEvent) => {
    if (!isTextField(event.relatedTarget)) listener(0);
  };
  document.addEventListener("focusin", onFocus);
  document.addEventListener("focusout", onBlur);
  return () => {
    document.removeEventListener("focusin", onFocus);
    document.removeEventListener("focusout", onBlur);
  };
}
