import { useLayoutEffect } from "react";

/**
 * For the screens that only find out where the user belongs. They decide once, and lead nowhere when a
 * link or a push has opened another screen meanwhile.
 */
export function useLeadOn(decide: () => Promise<() => void>) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once each time the screen is entered.
  useLayoutEffect(() => {
    let isOpen = true;
    decide().then((leadOn) => isOpen && leadOn());
    return () => {
      isOpen = false;
    };
  }, []);
}
