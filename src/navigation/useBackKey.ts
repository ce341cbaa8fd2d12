import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { onBackKey } from "#/platform/backKey";

/** What the phone's back key does on this screen. Without a function it closes the screen, as ever. */
export function useBackKey(press: (() => void) | undefined) {
  const navigation = useNavigation();
  const latest = useRef(press);
  latest.current = press;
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
