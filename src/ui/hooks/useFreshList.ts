import { useEffect, useRef } from "react";
import type { ApiResult } from "#/state/api/call";
import { type Fetching, notFetching } from "#/state/fetching";
import { useLoad } from "./useLoad";
import { usePolling } from "./usePolling";

/**
 * `useLoad` for a list that changes by itself. It asks again every minute, at each return to the app,
 * and as soon as the store wants the list afresh.
 *
 * @param question is that of `useLoad`.
 * @param onReturn is told for how many milliseconds the app was away, before the list is asked for.
 */
export function useFreshList(
  load: () => Promise<ApiResult>,
  { isFetching, needsFetching }: Fetching = notFetching,
  question?: string | number,
  onReturn?: (away: number) => void,
) {
  const list = useLoad(load, question);
  const isFirst = useRef(true);

  usePolling((away) => {
    // `useLoad` has just asked.
    if (isFirst.current) {
      isFirst.current = false;
      return;
    }
    if (away > 0) onReturn?.(away);
    return list.asksAgain ? undefined : list.reload();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: what is wanted during a request follows it.
  useEffect(() => {
    if (needsFetching && !isFetching) list.reload();
  }, [isFetching, needsFetching]);

  return list;
}
