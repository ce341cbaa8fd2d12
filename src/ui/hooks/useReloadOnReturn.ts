import { useOnFocus } from "#/navigation/useOnFocus";
import type { useLoad } from "./useLoad";

/** Reads again each time the screen comes back to the front. What is on it stays meanwhile. */
export const useReloadOnReturn = ({ isFirst, reload }: ReturnType<typeof useLoad>) =>
  useOnFocus(() => {
    // `useLoad` has just asked.
    if (!isFirst) reload();
  });
