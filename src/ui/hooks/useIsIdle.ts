import { useEffect, useState } from "react";
import { whenIdle } from "#/platform/startUp/whenIdle";

/** Pages that aren't in sight come a moment later, so that the first one shows sooner. */
export function useIsIdle() {
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => {
    whenIdle().then(() => setIsIdle(true));
  }, []);
  return isIdle;
}
