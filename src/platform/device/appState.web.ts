import { AppState, type AppStateStatus } from "react-native";
import { onDevice } from "../simulator/simulator.web";

/** A hidden page is in the background. The sandbox's page can put the app there too. */
export function onAppState(listener: (state: AppStateStatus) => void): () => void {
  const subscription = AppState.addEventListener("change", listener);
  const end = onDevice("appState", ({ state }) => listener(state));
  return () => {
    subscription.remove();
    end();
  };
}
