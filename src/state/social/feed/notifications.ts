import { type ActionReducerMapBuilder, createAction } from "@reduxjs/toolkit";
import { FEED_GROUPS } from "#/domain/constants/feed";
import type { FeedNotificationGroup } from "#/domain/records/feed";
import type { FeedService } from "#/platform/network/feed";
import { askUntilCurrent } from "../../api/changes";
import type { Thunk } from "../../dispatch";
import { currentSession } from "../../session";
import { FeedClient } from "./FeedClient";
import type { FeedState } from "./FeedState";
import { feedRequest } from "./feedRequest";
import { union } from "./ids";

const updateNotificationCount = createAction("UPDATE_NOTIFICATION_COUNT", (count: number) => ({
  payload: { count },
}));

export const NotificationActions = {
  /** Marks all notifications as seen and read. */
  getNotifications: feedRequest(
    "GET_NOTIFICATIONS",
    (userId: number, limit: number, offset: number) => ({
      change: (service) =>
        service.readFeed<FeedNotificationGroup>(FEED_GROUPS.NOTIFICATION, String(userId), {
          limit,
          offset,
          mark_seen: true,
          mark_read: true,
        }),
      payload: { limit, offset },
    }),
  ),

  updateNotificationCount,

  /**
   * Reads how many notifications are unseen, and from now on follows that count live. Call it again at
   * each return to the app, since nobody tells a sleeping phone. It is only a badge, so failures stay
   * silent.
   */
  subscribeToNotificationFeed:
    (userId: number): Thunk<Promise<void>> =>
    async (dispatch) => {
      const session = currentSession();
      const feed = [FEED_GROUPS.NOTIFICATION, String(userId)] as const;

      async function count(service: FeedService) {
        lastQuestion += 1;
        const question = lastQuestion;
        const { unseen = 0 } = await askUntilCurrent(() => service.readFeed(...feed, { limit: 0 }));
        if (question === lastQuestion && !session.aborted)
          dispatch(updateNotificationCount(unseen));
      }

      try {
        const service = await dispatch(FeedClient.getSharedInstance());
        if (!followed.has(service)) {
          followed.add(service);
          const refresh = () => count(service).catch(() => {});
          // A live channel that can't connect never answers. What changed until then is read again.
          service
            .listen(...feed, refresh)
            .then(refresh)
            .catch(() => followed.delete(service));
        }
        await count(service);
      } catch {}
    },
};

let lastQuestion = 0;
/** The connections that tell of changes. */
const followed = new WeakSet<FeedService>();

export function onNotifications(on: ActionReducerMapBuilder<FeedState>) {
  on.addCase(updateNotificationCount, (feed, { payload }) => {
    feed.notificationCount = payload.count;
  }).addCase(NotificationActions.getNotifications.success, (feed, { response, payload }) => {
    const { limit, offset } = payload;
    if (offset > 0 && offset !== feed.notificationOffset) return;
    const { results = [], next } = response;
    for (const group of results) feed.notificationActivityGroupById[group.id] = group;
    feed.allNotificationActivityGroupIds = union(
      offset > 0 ? feed.allNotificationActivityGroupIds : [],
      results.map(({ id }) => id),
    );
    feed.notificationOffset = offset + limit;
    feed.allNotificationsFetched = !next;
    feed.notificationCount = 0;
  });
}
