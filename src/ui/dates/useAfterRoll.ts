import { useEffect, useEffectEvent, useState } from "react";

/** The wheels that have yet to tell what they were turned to, and who waits for them. */
const rolling = new Set<object>();
const waiting = new Set<() => void>();

export const isRolling = (wheel: object) => rolling.has(wheel);

export const startRoll = (wheel: object) => rolling.add(wheel);

export function endRoll(wheel: object) {
  if (!rolling.delete(wheel) || rolling.size > 0) return;
  for (const go of waiting) go();
  waiting.clear();
}

/**
 * For a press that takes the time from a wheel, or closes it. While a wheel rolls it waits until all of them
 * rest, and then does what it would do by then.
 */
export function useAfterRoll<Args extends unknown[]>(press: (...args: Args) => void) {
  const [wanted, want] = useState<Args>();
  const act = useEffectEvent(press);
  useEffect(() => {
    if (!wanted) return;
    // The owner has the new time with this drawing. What stands in a window is drawn right after it.
    const timer = setTimeout(() => act(...wanted));
    return () => clearTimeout(timer);
  }, [wanted]);
  return (...args: Args) => {
    if (rolling.size > 0) waiting.add(() => want(args));
    else press(...args);
  };
}
