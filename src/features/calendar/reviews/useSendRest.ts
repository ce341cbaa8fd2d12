import { useRef } from "react";
import { type ApiResult, isSuccess, nothingToAsk } from "#/state/api/call";

/** Sends what belongs together, one after the other. After a failure the next try sends only the rest. */
export function useSendRest() {
  const done = useRef(new Set<string>());
  return async (requests: Record<string, () => Promise<ApiResult>>): Promise<ApiResult> => {
    for (const [name, send] of Object.entries(requests)) {
      if (done.current.has(name)) continue;
      const result = await send();
      if (!isSuccess(result)) return result;
      done.current.add(name);
    }
    return nothingToAsk;
  };
}
