import { activityGetTimeAgo } from "#/domain/feed/timeAgo";
import { useNow } from "#/ui/hooks/useNow";

/** How long ago that was, while time goes on. */
export function useTimeAgo(time: string, options?: { shouldHideAgo: boolean }) {
  useNow("minute");
  return activityGetTimeAgo(time, new Date(), options);
}
