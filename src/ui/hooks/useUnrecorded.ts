import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { tell } from "#/platform/services/tell";

/** The session recordings leave this screen out while it is in front. */
export function useUnrecorded() {
  const isInFront = useIsFocused();
  useEffect(() => {
    if (!isInFront) return;
    tell("uxcam hide", {});
    return () => tell("uxcam show", {});
  }, [isInFront]);
}
