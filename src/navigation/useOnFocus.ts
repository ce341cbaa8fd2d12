import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";

/**
 * Runs each time the screen comes to the front: when it opens, and when what lay above it closes. Unlike
 * `useIsFocused` it draws nothing anew, which slow phones would feel at each change of tabs.
 */
export function useOnFocus(run: () => void) {
  const latest = useRef(run);
  latest.current = run;
  useFocusEffect(
    useCallback(() => {
      latest.current();
    }, []),
  );
}
