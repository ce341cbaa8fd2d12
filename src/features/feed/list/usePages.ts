import { useStore } from "react-redux";
import type { ApiResult } from "#/state/api/call";
import { isSuccess } from "#/state/api/call";
import type { FeedState } from "#/state/social/feed/FeedState";
import type { WorkerAppState } from "#/state/worker/reducer";
import { useBusy } from "#/ui/hooks/useBusy";
import { useLoad } from "#/ui/hooks/useLoad";

/** How far a list of the store has come. */
type Standing = { count: number; offset: number; isComplete: boolean };

/** A list that grows at its end. */
export function usePages(
  ask: (offset: number) => Promise<ApiResult>,
  standingOf: (feed: FeedState) => Standing,
  question?: string,
) {
  const { getState } = useStore<WorkerAppState>();
  const more = useBusy<true>();
  const standing = () => standingOf(getState().feed);

  /** Of some pages nothing can be shown, such as ten deleted posts. */
  async function load(offset: number): Promise<ApiResult> {
    const before = offset === 0 ? 0 : standing().count;
    const result = await ask(offset);
    const { count, offset: next, isComplete } = standing();
    return isSuccess(result) && count === before && !isComplete ? load(next) : result;
  }

  const first = useLoad(() => load(0), question);
  return {
    ...first,
    isLoadingMore: more.busy !== null,
    loadMore() {
      const { offset, isComplete } = standing();
      if (!isComplete && !first.isLoading) more.run(true, () => load(offset));
    },
  };
}

export type Pages = ReturnType<typeof usePages>;
