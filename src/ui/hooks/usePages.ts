import { useRef } from "react";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { useBusy } from "./useBusy";

/** How far a list of the store has come. */
export type Standing = {
  /** How many rows there are now. */
  count: number;
  /** Where the next page begins. */
  offset: number;
  isComplete: boolean;
};

type Pages = {
  /** Asks for the beginning of the list. */
  refresh: () => Promise<ApiResult>;
  /** Asks for the page that begins there. */
  find: (offset: number) => Promise<ApiResult>;
  standing: () => Standing;
};

/**
 * For a list that comes in pages and is kept in the store. Give `refresh` to `useLoad`, and `loadMore` to
 * the list's `onEndReached`.
 */
export function usePages({ refresh, find, standing }: Pages) {
  const refreshing = useRef<Promise<unknown>>(undefined);
  const isWanted = useRef(false);
  const more = useBusy<true>();

  function startAgain() {
    const answer = refresh();
    refreshing.current = answer;
    return answer;
  }

  /** The list asks again only when it has grown, and a page can bring nobody new. */
  async function findMore() {
    await refreshing.current;
    const { count } = standing();
    for (;;) {
      const { offset, isComplete } = standing();
      if (isComplete) return;
      const result = await find(offset);
      const now = standing();
      if (!isSuccess(result) || now.isComplete || now.count !== count) return;
      // Whoever is new stands before those that are here, and no later page brings them.
      if (now.offset === offset) return void (await startAgain());
    }
  }

  /** Rows can be added above the reader, who then is still at the end: the list says so at once, and only once. */
  async function findWanted() {
    while (isWanted.current) {
      isWanted.current = false;
      await findMore();
    }
  }

  return {
    refresh: startAgain,
    loadMore() {
      isWanted.current = true;
      return more.run(true, findWanted);
    },
    isLoadingMore: more.busy !== null,
  };
}
