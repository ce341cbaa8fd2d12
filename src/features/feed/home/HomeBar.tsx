/*
 * Draws the bar above the feed, with a way to the referrals on the left and to the notifications
 * on the right. The number of notifications comes from the feed state and feeds the badge, the
 * spoken label and the report alike.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { navigate } from "#/navigation/navigation";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { Badge } from "#/ui/display/Badge";
import { InviteIcon, NotificationsIcon } from "#/ui/icons/feed";

/** The ways to friends who aren't here yet, and to what happened to one's posts. */
export function HomeBar() {
  const notificationCount = useWorkerState(({ feed }) => feed.notificationCount);

  // The bar itself takes the press on the right, which is why that view has no Pressable of its
  // own as the left one has. The count reported is the one on display at the press.
  function openNotifications() {
    navigate("FeedNotification");
    feedAnalytics.analyticsScreen.notificationInterface(notificationCount);
  }

  return (
    <PresentedNavigationBar
      title={strings.home}
      style={{ borderBottomWidth: 0 }}
      leftView={
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.invite_friends}
          onPress={() => navigate("Referrals")}
          style={styles.icon}
        >
          <InviteIcon />
        </Pressable>
      }
      rightView={
        <View accessibilityLabel={`${strings.group_notifications}: ${notificationCount}`}>
          <NotificationsIcon />
          <Badge badgeNumber={notificationCount} style={styles.badge} />
        </View>
      }
      onPressRight={openNotifications}
    />
  );
}

/**
 * The negative offsets shift the badge 6 points up and to the right, so that it covers less of the
 * icon.
 */
const styles = StyleSheet.create({
  icon: { flex: 1, alignItems: "center", justifyContent: "center" },
  badge: { top: -6, right: -6 },
});
