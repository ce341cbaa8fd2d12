import { useEffect } from "react";
import { onAppState } from "#/platform/device/appState";
import { getUniqueDeviceId } from "#/platform/device/deviceFacts";
import { useAppDispatch } from "#/state/hooks";
import { PushDeviceActions } from "#/state/pushDevices";

/** The servers count on from 0 once the user has opened the app. */
export function useBadge() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    async function clear() {
      dispatch(PushDeviceActions.clearPushNotificationBadge(await getUniqueDeviceId()));
    }
    clear();
    return onAppState((state) => {
      if (state === "active") clear();
    });
  }, [dispatch]);
}
