import { Keyboard, Platform } from "react-native";

/**
 * Calls back with the height of the keyboard, 0 when it is hidden. Returns an unsubscribe function.
 */
export function onKeyboard(listener: (height: number) => void): () => void {
  // Only iOS announces the keyboard before it moves, so that the screen can move with it.
  const [show, hide] =
    Platform.OS === "ios"
      ? (["keyboardWillShow", "keyboardWillHide"] as const)
      : (["keyboardDidShow", "keyboardDidHide"] as const);
  const subscriptions = [
    Keyboard.addListener(show, (event) => {
      // One that floats over an Android's screen takes less than nothing.
      if (event.endCoordinates) listener(Math.max(0, event.endCoordinates.height));
    }),
    Keyboard.addListener(hide, () => listener(0)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

/** Whether the keyboard comes up for what has got the focus. */
export const isTextField = (_target: unknown) => true;

export const isKeyboardUp = () => Keyboard.isVisible();

export const hideKeyboard = () => Keyboard.dismiss();
