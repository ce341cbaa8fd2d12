import { useEffect, useRef } from "react";
import { MINUTE } from "#/domain/time/instant";
import { onAppState } from "#/platform/device/appState";

/** Who returns to a list that is older than this gets it anew. */
export const LIST_LASTS = 5 * MINUTE;

/**
 * Refreshes at once, and then regularly while the app is in the foreground. Each return to the app
 * begins anew, and tells for how many milliseconds it was away.
 *
 * @param refresh returns a promise if the next turn has to wait for the answer.
 * @param question Another one is asked at once too.
 */
export function usePolling(
  refresh: (away: number) => unknown,
  interval = 60_000,
  question?: string | number,
) {
  const latest = useRef(refresh);
  latest.current = refresh;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another question begins anew.
  useEffect(() => {
    let timer: ReturnType<typeof setInterval> | undefined;
    let left: number | undefined;
    let awaited: unknown;
    async function ask(away: number) {
      const answer = latest.current(away);
      awaited = answer;
      try {
        await answer;
      } finally {
        if (awaited === answer) awaited = undefined;
      }
    }
    function start() {
      clearInterval(timer);
      // On a dead line the requests would pile up.
      timer = setInterval(() => awaited === undefined && ask(0), interval);
      ask(left === undefined ? 0 : Date.now() - left);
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
  }, [interval, question]);
}
