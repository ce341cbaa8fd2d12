import { Keyboard, Platform } from "react-native";

/** Tells the height of the keyboard whenever it comes, and 0 when it goes. Gives back the way to stop. */
export function onKeyboard(listener: (height: number) => void): () => void {
  // Only iOS tells before the keyboard moves, so that the screen can move along.
  const [show, hide] =
    Platform.OS === "ios"
      ? (["keyboardWillShow", "keyboardWillHide"] as const)
      : (["keyboardDidShow", "keyboardDidHide"] as const);
  const subscriptions = [
    Keyboard.addListener(show, (event) => {
      if (event.endCoordinates) listener(event.endCoordinates.height);
    }),
    Keyboard.addListener(hide, () => listener(0)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
