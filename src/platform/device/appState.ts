import { AppState, type AppStateStatus } from "react-native";

/**
 * Calls back when the app comes to the foreground ("active") or leaves it. Returns an unsubscribe
 * function.
 */
export function onAppState(listener: (state: AppStateStatus) => void): () => void {
  const subscription = AppState.addEventListener("change", listener);
  return () => subscription.remove();
}
