import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";

/** Runs each time the screen comes to the front: when it opens, and when what lay above it closes. */
export function useOnFocus(run: () => void) {
  const latest = useRef(run);
  latest.current = run;
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) latest.current();
  }, [isFocused]);
}
