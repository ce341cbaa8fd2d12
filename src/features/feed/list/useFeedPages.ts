import { useStore } from "react-redux";
import { type ApiResult, isSuccess } from "#/state/api/call";
import type { FeedState } from "#/state/social/feed/FeedState";
import type { WorkerAppState } from "#/state/worker/reducer";
import { useLoad } from "#/ui/hooks/useLoad";
import { type Standing, usePages } from "#/ui/hooks/usePages";

/** A list of the feed that grows at its end. */
export function useFeedPages(
  ask: (offset: number) => Promise<ApiResult>,
  standingOf: (feed: FeedState) => Standing,
  question?: string,
) {
  const { getState } = useStore<WorkerAppState>();
  const standing = () => standingOf(getState().feed);

  const { refresh, ...more } = usePages({
    async refresh() {
      let result = await ask(0);
      // Of some pages nothing can be shown, such as ten deleted posts.
      while (isSuccess(result) && standing().count === 0 && !standing().isComplete) {
        result = await ask(standing().offset);
      }
      return result;
    },
    find: ask,
    standing,
  });
  return { ...useLoad(refresh, question), ...more };
}

export type FeedPages = ReturnType<typeof useFeedPages>;
