import { BackHandler } from "react-native";

/**
 * Calls back when the phone's back key is pressed, the latest handler first. A handler that returns
 * true keeps the press from the others. Returns an unsubscribe function.
 */
export function onBackKey(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener("hardwareBackPress", handler);
  return () => subscription.remove();
}
