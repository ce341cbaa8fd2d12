/*
 * Feeds the notifications of the member into useFeedPages, which asks by offset and reads from the
 * store how far the list has come.
 */
import { NOTIFICATION_FETCH_LIMIT } from "#/domain/constants/feed";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";
import { useRenewal } from "#/ui/hooks/useRenewal";
import { useFeedPages } from "../list/useFeedPages";

export function useNotificationPages() {
  const dispatch = useAppDispatch();
  // 0 stands in while the store has no id, since the request needs a number.
  const userId = useWorkerState(({ me }) => me.id ?? 0);
  const pages = useFeedPages(
    (offset) => dispatch(FeedActions.getNotifications(userId, NOTIFICATION_FETCH_LIMIT, offset)),
    (feed) => ({
      count: feed.allNotificationActivityGroupIds.length,
      offset: feed.notificationOffset,
      isComplete: feed.allNotificationsFetched,
    }),
  );
  // The same reload as pulling down, so a renewal starts again from offset 0.
  useRenewal(pages.reload);
  return pages;
}
