import { getRouteFromAppLink } from "#/navigation/appLinks";
import { isProApp } from "#/platform/build/client";
import type { PushData } from "#/platform/pushes/types";
import { UtilActions } from "#/state/util";

const { goToDetail, navigateToScene } = UtilActions;

/** What an opened push asks the home to show: a shift or a screen. Null for nothing. */
export function pushRequest(data: PushData) {
  if (data.type === "CONNECTION_REQUEST_RECEIVED") {
    return navigateToScene("ConnectionsInbox", { defaultTab: 0 }, data);
  }
  if (data.type === "CONNECTION_REQUEST_ACCEPTED") {
    const userId = Number(data.toUserId) || null;
    return navigateToScene("KelvoProfile", { userId }, data);
  }
  // A message about a shift opens the shift.
  if (Number(data.shiftId)) return goToDetail(Number(data.shiftId), data);
  if (data.twi_message_type) {
    // Phones that registered with an older app get the second key.
    const channelSid = data.conversation_sid ?? data.channel_sid ?? "";
    return navigateToScene("ChatChannelFromHome", { channelSid }, data);
  }
  if (!isProApp) return null;
  if (data.type === "FEED_NOTIFICATION" && data.targetFeed) {
    const [feedGroup = "", feedName = ""] = data.targetFeed.split(":");
    const { activityId: postId = "", commentId: selectedCommentId } = data;
    return navigateToScene("FeedPostDetail", {
      feedGroup,
      feedName,
      postId,
      belongsTo: "timeline",
      selectedCommentId,
    });
  }
  const route = data.type === "BRAZE" && getRouteFromAppLink(data.ab_uri ?? "");
  return route ? navigateToScene(route.routeName, route.params ?? {}) : null;
}
