import { BackHandler } from "react-native";

/** Calls back at each press, before all who have listened until now. Returns an unsubscribe function. */
export function hearBackKey(press: () => boolean): () => void {
  const subscription = BackHandler.addEventListener("hardwareBackPress", press);
  return () => subscription.remove();
}
