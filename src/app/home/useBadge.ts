import { useEffect } from "react";
import { onAppState } from "#/platform/appState";
import { getUniqueDeviceId } from "#/platform/deviceFacts";
import { setBadge } from "#/platform/pushes/pushes";
import { useAppDispatch } from "#/state/hooks";
import { PushDeviceActions } from "#/state/pushDevices";

/** Whoever opens the app has seen what the number on its icon was about. */
export function useBadge() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    async function clear() {
      setBadge(0);
      dispatch(PushDeviceActions.clearPushNotificationBadge(await getUniqueDeviceId()));
    }
    clear();
    return onAppState((state) => {
      if (state === "active") clear();
    });
  }, [dispatch]);
}
