import { useEffect, useRef } from "react";
import { onAppState } from "#/platform/device/appState";

/**
 * Refreshes at once, and then regularly while the app is in the foreground. Each return to the app
 * begins anew, and tells for how many milliseconds it was away.
 */
export function usePolling(refresh: (away: number) => void, interval = 60_000) {
  const latest = useRef(refresh);
  latest.current = refresh;
  useEffect(() => {
    let timer: ReturnType<typeof setInterval> | undefined;
    let left: number | undefined;
    function start() {
      clearInterval(timer);
      timer = setInterval(() => latest.current(0), interval);
      latest.current(left === undefined ? 0 : Date.now() - left);
    }
    start();
    const stopListening = onAppState((state) => {
      if (state === "active") return start();
      left = Date.now();
      clearInterval(timer);
    });
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [interval]);
}
