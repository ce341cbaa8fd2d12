import { useEffect } from "react";
import { onAppState } from "#/platform/appState";
import { LocationPermission } from "#/platform/location/LocationPermission";
import { storage } from "#/platform/storage";
import { useAppDispatch } from "#/state/hooks";
import { UtilActions } from "#/state/util";
import { PlaceActions } from "#/state/worker/places";

/**
 * Asks whether the app may know where the worker is. The phone's settings can change that at any time,
 * and a worker who has just allowed it must be able to clock in, so each return to the app looks again.
 */
export function useLocationPermission(mayAsk: boolean) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!mayAsk) return;
    async function read() {
      const status = await LocationPermission.requestPermission();
      if (!LocationPermission.isGranted(status)) {
        await storage.remove("location");
        dispatch(PlaceActions.setLocation("current", undefined));
      }
      dispatch(UtilActions.setLocationPermission(status));
    }
    read();
    return onAppState((state) => {
      if (state === "active") read();
    });
  }, [dispatch, mayAsk]);
}
