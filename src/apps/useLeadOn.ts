import { useLayoutEffect } from "react";
import { navigate } from "#/navigation/navigation";
import { reportError } from "#/platform/services/reportError";
import { useIsOpen } from "#/ui/hooks/useIsOpen";

/**
 * For screens that only find out where the user belongs. It decides once, and navigates only if no
 * link or push has opened another screen in the meantime. Who can't be told from what the phone keeps
 * begins at the signed-out screen. Returns a function that decides again.
 */
export function useLeadOn(decide: () => Promise<() => void>) {
  const isOpen = useIsOpen();

  async function run() {
    const leadOn = await decide().catch((reason) => {
      reportError(reason);
      return () => navigate("Tutorial");
    });
    if (isOpen.current) leadOn();
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once each time the screen is entered.
  useLayoutEffect(() => {
    run();
  }, []);
  return run;
}
