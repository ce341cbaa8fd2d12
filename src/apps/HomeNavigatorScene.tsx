import type { PropsWithChildren } from "react";
import { useOpenInside } from "#/navigation/useOpenInside";
import { SafeArea } from "#/ui/windows/SafeArea";

/** Keeps the home inside the safe area. */
export function HomeNavigatorScene({ children }: PropsWithChildren) {
  const home = useOpenInside().find(({ name }) => name === "Home");
  const openInTabs = home?.state?.routes.flatMap((tab) => tab.state?.routes ?? []);
  // A new worker's forms draw behind the status bar.
  const isTopOwn = openInTabs?.some(({ name }) => name === "SignUpForms");
  return <SafeArea top={!isTopOwn}>{children}</SafeArea>;
}
