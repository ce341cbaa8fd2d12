import { useIsFocused } from "@react-navigation/native";
import { createContext, useContext, useLayoutEffect } from "react";
import { StatusBar } from "react-native";

/** What lies behind the bars at the top and the bottom of an Android phone. */
export type BarGround = { top: string; bottom: string };

export const SetBarGround = createContext<(ground: BarGround | null) => void>(() => {});

/** For a screen that is one dark picture. It goes on behind the phone's bars, with its last colours. */
export function DarkBars({ top, bottom }: BarGround) {
  const isOnTop = useIsFocused();
  const setGround = useContext(SetBarGround);
  useLayoutEffect(() => {
    if (!isOnTop) return;
    setGround({ top, bottom });
    return () => setGround(null);
  }, [isOnTop, setGround, top, bottom]);
  return isOnTop ? <StatusBar barStyle="light-content" /> : null;
}
