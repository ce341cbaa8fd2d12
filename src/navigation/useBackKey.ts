import { useNavigation } from "@react-navigation/native";
import { createContext, useContext, useEffect, useRef } from "react";
import { onBackKey } from "#/platform/device/backKey";

/** Whether a window lies above the screens. The key is for that one then. */
export const IsCovered = createContext(false);

/** What the phone's back key does on this screen. Without a function it closes the screen, as ever. */
export function useBackKey(press: (() => void) | undefined) {
  const navigation = useNavigation();
  const isCovered = useContext(IsCovered);
  const latest = useRef(press);
  latest.current = isCovered ? undefined : press;
  useEffect(
    () =>
      onBackKey(() => {
        if (!latest.current || !navigation.isFocused()) return false;
        latest.current();
        return true;
      }),
    [navigation],
  );
}
