import type { PropsWithChildren } from "react";
import { useOpenInside } from "#/navigation/useOpenInside";
import { SafeArea } from "#/ui/windows/SafeArea";

/** Keeps the home inside the safe area. */
export function HomeNavigatorScene({ children }: PropsWithChildren) {
  const inFront = useOpenInside().at(-1)?.state;
  const openInTab = inFront?.routes[inFront.index]?.state?.routes;
  // A new worker's forms draw behind the status bar.
  const isTopOwn = openInTab?.at(-1)?.name === "SignUpForms";
  return <SafeArea top={!isTopOwn}>{children}</SafeArea>;
}
