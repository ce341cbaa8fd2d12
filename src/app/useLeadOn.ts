import { useLayoutEffect } from "react";

/**
 * For screens that only find out where the user belongs. It decides once, and navigates only if no
 * link or push has opened another screen in the meantime.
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
