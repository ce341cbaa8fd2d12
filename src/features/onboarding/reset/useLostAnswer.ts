import { useRef } from "react";
import { type ApiFailureAction, isRefusal, isUndone } from "#/state/api/call";

/**
 * For what works only once, such as a code. If the answer to the first try got lost, the second is
 * refused because the first has worked. Returns a function that tells whether this may be such a
 * refusal; `what` names the code.
 */
export function useLostAnswer() {
  const lost = useRef<string | null>(null);
  return (what: string, failure: ApiFailureAction) => {
    if (isRefusal(failure)) return lost.current === what;
    if (!isUndone(failure)) lost.current = what;
    return false;
  };
}
