import { useSyncExternalStore } from "react";
import { onAppState } from "#/platform/device/appState";

/** One timer serves all texts that show the same unit, so they change together. */
function createClock(unit: number) {
  const listeners = new Set<() => void>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let stopListening: (() => void) | undefined;

  const getNow = () => Math.floor(Date.now() / unit) * unit;

  function tick() {
    clearTimeout(timer);
    timer = setTimeout(tick, getNow() + unit - Date.now());
    for (const listener of listeners) listener();
  }

  function subscribe(listener: () => void) {
    listeners.add(listener);
    if (listeners.size === 1) {
      tick();
      // Phones stop timers in the background.
      stopListening = onAppState((state) => state === "active" && tick());
    }
    return () => {
      listeners.delete(listener);
      if (listeners.size > 0) return;
      clearTimeout(timer);
      stopListening?.();
    };
  }

  return { getNow, subscribe };
}

const clocks = { second: createClock(1000), minute: createClock(60_000) };

/**
 * The time, down to the second or the minute. The component is drawn again when it changes: use it
 * for every countdown, colour and button that depends on the hour, in the smallest component that
 * shows it.
 */
export function useNow(unit: keyof typeof clocks): Date {
  const { subscribe, getNow } = clocks[unit];
  return new Date(useSyncExternalStore(subscribe, getNow));
}

/**
 * For what depends on the time but seldom changes, such as which button there is. It is worked out each
 * second, and the component is drawn again only when it has changed.
 */
export function useByClock<Answer extends string | boolean | null>(read: (now: Date) => Answer) {
  const { subscribe, getNow } = clocks.second;
  return useSyncExternalStore(subscribe, () => read(new Date(getNow())));
}
