import { useState } from "react";
import { container } from "#/navigation/navigation";

/** What the home was opened with. */
export function useHomeParams(): { fromSignUp?: boolean } {
  const [params] = useState(() => {
    const state = container.isReady() ? container.getRootState() : undefined;
    return state?.routes[state.index]?.params ?? {};
  });
  return params;
}
