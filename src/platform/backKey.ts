import { BackHandler } from "react-native";

/**
 * Asks the handler when the phone's "back" is pressed, the latest one first. A handler that did
 * something with the press says true, and no other is asked.
 */
export function onBackKey(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener("hardwareBackPress", handler);
  return () => subscription.remove();
}
