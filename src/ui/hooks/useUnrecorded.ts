import { useEffect } from "react";
import { tell } from "#/platform/services/tell";

/** The session recordings leave this screen out while it is open. */
export function useUnrecorded() {
  useEffect(() => {
    tell("uxcam hide", {});
    return () => tell("uxcam show", {});
  }, []);
}
