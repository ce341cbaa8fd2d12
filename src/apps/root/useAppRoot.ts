import { useEffect, useState } from "react";
import { CrashReporter } from "#/analytics/CrashReporter";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { isProApp } from "#/platform/build/client";
import { Configuration } from "#/platform/build/configuration";
import { onAppState } from "#/platform/device/appState";
import { setBadge } from "#/platform/pushes/pushes";
import { whenIdle } from "#/platform/startUp/whenIdle";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { endOldPushes } from "#/state/signOut";
import { usePushes } from "./usePushes";
import { useStoredImpersonation } from "./useStoredImpersonation";

/**
 * What runs for the whole life of the process, in both apps. Returns how often the user has come to the app
 * so far: 0 until the first screen stands.
 */
export function useAppRoot(): number {
  const dispatch = useAppDispatch();
  const [visits, setVisits] = useState(0);
  // While the splash finds out who is signed in, nobody is a new anonymous device.
  const isSignedOut = useSharedState(
    ({ me, router }) => me.id === null && router.routeName !== "Splash",
  );
  usePushes(useStoredImpersonation());

  useEffect(() => {
    if (Configuration.build !== "Development") CrashReporter.init();
    function arrive() {
      // Whoever opens the app has seen what the number on its icon was about.
      setBadge(0);
      dispatch(endOldPushes());
      setVisits((last) => last + 1);
    }
    whenIdle().then(arrive);
    return onAppState((state) => {
      if (isProApp) KelvoAnalytics.track("appStateChanged", { state });
      if (state === "active") arrive();
    });
  }, [dispatch]);

  useEffect(() => {
    if (isSignedOut) KelvoAnalytics.identify({});
  }, [isSignedOut]);
  return visits;
}
