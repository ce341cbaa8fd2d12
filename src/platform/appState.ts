import { AppState, type AppStateStatus } from "react-native";

/** Tells when the app comes to the foreground ("active") or leaves it. Gives back the way to stop. */
export function onAppState(listener: (state: AppStateStatus) => void): () => void {
  const subscription = AppState.addEventListener("change", listener);
  return () => subscription.remove();
}
