import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { tell } from "#/platform/services/tell";

/** A screen that was left can be seen until it has slid away. */
const SLIDING_TAKES_MS = 700;

let inFront = 0;
let sliding: ReturnType<typeof setTimeout>;

/** The session recordings leave this screen out while it is in sight. */
export function useUnrecorded() {
  useFocusEffect(
    useCallback(() => {
      inFront += 1;
      tell("uxcam hide", {});
      return () => {
        inFront -= 1;
        clearTimeout(sliding);
        sliding = setTimeout(() => inFront > 0 || tell("uxcam show", {}), SLIDING_TAKES_MS);
      };
    }, []),
  );
}
