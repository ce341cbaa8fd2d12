import { type ApiResult, isSuccess, nothingToAsk } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";
import { WorkerActions } from "#/state/worker/actions";
import { useLoad } from "#/ui/hooks/useLoad";

/** Who opens the feed for the first time joins the groups that everybody begins with. */
export function useEnrolment() {
  const dispatch = useAppDispatch();
  const isEnrolled = useWorkerState(({ me }) => me.isFeedActivated);
  return useLoad(async (): Promise<ApiResult> => {
    if (isEnrolled) return nothingToAsk;
    const result = await dispatch(FeedActions.autoEnrollMeIntoFeeds(true));
    if (isSuccess(result)) await dispatch(WorkerActions.getMe());
    // The feed opens all the same, and its next opening asks again.
    return isSuccess(result) || result.errorCode === -1 ? result : nothingToAsk;
  });
}
