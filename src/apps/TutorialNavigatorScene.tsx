import type { PropsWithChildren } from "react";
import { useOpenInside } from "#/navigation/useOpenInside";
import { SafeArea } from "#/ui/windows/SafeArea";

/**
 * Keeps the signed-out screens inside the safe area, except the first, which is a full-screen
 * picture.
 */
export function TutorialNavigatorScene({ children }: PropsWithChildren) {
  const open = useOpenInside();
  const isFirst = open.length <= 1;
  return (
    <SafeArea top={!isFirst && open.at(-1)?.name !== "SignUp"} bottom={!isFirst}>
      {children}
    </SafeArea>
  );
}
