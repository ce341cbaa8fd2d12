import { useSyncExternalStore } from "react";

export type Deed = "accept" | "unaccept" | "confirm" | "clockIn" | "clockOut";

/** By gig. */
const underWay = new Map<number, Deed>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function change(makeChange: () => void) {
  makeChange();
  for (const listener of listeners) listener();
}

/**
 * One deed at a time for each gig, whichever button began it: its card, its bar and its own screen all
 * know what is under way. Until that is over, another call does nothing and gets null.
 */
export function useUnderWay(gigId: number) {
  const busy = useSyncExternalStore(subscribe, () => underWay.get(gigId) ?? null);

  async function run<Result>(deed: Deed, act: () => Promise<Result>): Promise<Result | null> {
    if (underWay.has(gigId)) return null;
    change(() => underWay.set(gigId, deed));
    try {
      return await act();
    } finally {
      change(() => underWay.delete(gigId));
    }
  }

  return { busy, run };
}
