import { useEffect, useEffectEvent } from "react";
import { onReturn } from "#/platform/device/onReturn";
import { LIST_LASTS } from "./usePolling";

/**
 * Reads a list again when the user returns to the app after a longer absence. After a short one the reader
 * keeps their place. A list that changes by itself takes `useFreshList` instead.
 */
export function useRenewal(reload: () => unknown) {
  const renew = useEffectEvent(reload);
  useEffect(() => onReturn(LIST_LASTS, () => renew()), []);
}
