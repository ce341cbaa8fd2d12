import { useEffect, useEffectEvent } from "react";
import { onAppState } from "#/platform/device/appState";
import { LIST_LASTS } from "./usePolling";

/**
 * Reads a list again when the user returns to the app after a longer absence. After a short one the reader
 * keeps their place. A list that changes by itself takes `useFreshList` instead.
 */
export function useRenewal(reload: () => unknown) {
  const renew = useEffectEvent(reload);
  useEffect(() => {
    let left = Date.now();
    return onAppState((state) => {
      if (state !== "active") left = Date.now();
      else if (Date.now() - left > LIST_LASTS) renew();
    });
  }, []);
}
