import { useEffect } from "react";
import { say } from "#/platform/device/screenReader";

/** For a warning that comes up by itself: who can't see the screen would never hear of it. */
export function useSpoken(warning: string | null) {
  useEffect(() => {
    if (warning) say(warning);
  }, [warning]);
}
