import { NavigationContext } from "@react-navigation/native";
import { createContext, useContext, useEffect, useRef } from "react";
import { onBackKey } from "#/platform/device/backKey";

/** Whether a window lies above the screens. The key is for that one then. */
export const IsCovered = createContext(false);

/**
 * What the phone's back key does here. Without a function it closes the screen, as ever. What opened
 * last, such as a list within a form, is asked first.
 */
export function useBackKey(press: (() => void) | undefined) {
  const screen = useContext(NavigationContext);
  const isCovered = useContext(IsCovered);
  const latest = useRef(press);
  latest.current = isCovered ? undefined : press;
  const isWanted = press !== undefined;
  useEffect(() => {
    if (!isWanted) return;
    return onBackKey(() => {
      if (!latest.current || screen?.isFocused() === false) return false;
      latest.current();
      return true;
    });
  }, [screen, isWanted]);
}
