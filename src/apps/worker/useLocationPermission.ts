import { useEffect } from "react";
import { onAppState } from "#/platform/device/appState";
import { LocationPermission, type LocationStatus } from "#/platform/location/LocationPermission";
import { storage } from "#/platform/storage/storage";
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
    async function take(answer: Promise<LocationStatus>) {
      const status = await answer;
      if (!LocationPermission.isGranted(status)) {
        await storage.remove("location");
        dispatch(PlaceActions.setLocation("current", undefined));
      }
      dispatch(UtilActions.setLocationPermission(status));
    }
    take(LocationPermission.requestPermission());
    // The question itself counts as leaving the app, and Androids could ask again after each no.
    return onAppState((state) => {
      if (state === "active") take(LocationPermission.readPermission());
    });
  }, [dispatch, mayAsk]);
}
