import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { onAppState } from "#/platform/device/appState";

/** Whether this screen is in front, and the app open. */
export function useIsLookedAt() {
  const isInFront = useIsFocused();
  const [isAppOpen, setIsAppOpen] = useState(true);
  useEffect(() => onAppState((state) => setIsAppOpen(state === "active")), []);
  return isInFront && isAppOpen;
}
