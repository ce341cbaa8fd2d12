import { onKeyboard } from "../inputs/keyboard";
import { hearBackKey } from "./hearBackKey";

const handlers: (() => boolean)[] = [];
let stop: (() => void) | undefined;

/**
 * Calls back when the phone's back key is pressed, the latest handler first. A handler that returns
 * true keeps the press from the others. Returns an unsubscribe function.
 */
export function onBackKey(handler: () => boolean): () => void {
  handlers.push(handler);
  if (!stop) hearBackKeyFirst();
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
  };
}

/** The phone asks first who came last. From now on these handlers come before all others. */
export function hearBackKeyFirst() {
  stop?.();
  stop = hearBackKey(() => {
    const isHandled = handlers.findLast((handler) => handler()) !== undefined;
    pressedAt = Date.now();
    isKeyboardUp = false;
    return isHandled;
  });
}

let pressedAt = 0;
let isKeyboardUp = false;
// Android keeps the press that hides the keyboard to itself, and tells only later that it is down.
onKeyboard((height) => {
  if (isKeyboardUp && height === 0) pressedAt = Date.now();
  isKeyboardUp = height > 0;
});

/** Whether this press follows another one so closely that it may have been meant for the same thing. */
export const isSecondPress = () => isKeyboardUp || Date.now() - pressedAt < 500;
