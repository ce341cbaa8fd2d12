import { onAppState } from "./appState";

/** Calls back when the user returns after more than `away` milliseconds. Returns an unsubscribe function. */
export function onReturn(away: number, listener: () => void): () => void {
  let left = Date.now();
  return onAppState((state) => {
    if (state !== "active") left = Date.now();
    else if (Date.now() - left > away) listener();
  });
}
