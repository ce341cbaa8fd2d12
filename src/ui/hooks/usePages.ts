import { useRef } from "react";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { useBusy } from "./useBusy";

type Pages = {
  /** Asks for the beginning of the list. */
  refresh: () => Promise<ApiResult>;
  /** Asks for the next page. Null if there is none. */
  findNext: () => Promise<ApiResult> | null;
  /** How many rows there are now. */
  count: () => number;
};

/**
 * For a list that comes in pages and is kept in the store. Give `refresh` to `useLoad`, and `loadMore` to
 * the list's `onEndReached`.
 */
export function usePages({ refresh, findNext, count }: Pages) {
  const refreshing = useRef<Promise<unknown>>(undefined);
  const more = useBusy<true>();

  async function findMore() {
    await refreshing.current;
    const before = count();
    let result: ApiResult | null;
    // The list asks again only when it has grown, and a page can bring nobody new.
    do result = await findNext();
    while (result && isSuccess(result) && count() === before);
  }

  return {
    refresh() {
      const answer = refresh();
      refreshing.current = answer;
      return answer;
    },
    loadMore: () => more.run(true, findMore),
    isLoadingMore: more.busy !== null,
  };
}
