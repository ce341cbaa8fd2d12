/*
 * Shows the member's notifications, page by page. The store holds them as groups, which are turned
 * into readable news here and drawn one to a row. useNotificationPages runs the loading beside
 * this and fills the store, from which the selector brings the new groups back. The scene itself
 * only chooses between indicator, failure and list.
 */
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { colors } from "#/domain/constants/colors";
import { readNotification } from "#/domain/feed/notifications";
import { useScreen } from "#/navigation/useScreen";
import { useWorkerState } from "#/state/hooks";
import { getNotifications } from "#/state/social/feed/selectors";
import { strings } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { LongList } from "#/ui/lists/LongList";
import { NothingYet } from "../kit/NothingYet";
import { FeedNotificationRow } from "./FeedNotificationRow";
import { useNotificationPages } from "./useNotificationPages";

/** What others did with the member's posts, and where they were mentioned. */
export function FeedNotificationScene() {
  const { goBack } = useScreen("FeedNotification");
  const groups = useWorkerState(({ feed }) => getNotifications(feed));
  // A group that readNotification can make nothing of is dropped: of three groups with one such,
  // two rows remain. The work is done again only when groups is another array, not on each change
  // of the loading state.
  const news = useMemo(() => groups.flatMap((group) => readNotification(group) ?? []), [groups]);
  const pages = useNotificationPages();

  function renderList() {
    // Checked first, so that the list's text for having no notifications cannot appear before the
    // first load is through.
    if (pages.isFirst) return activityIndicator("large");
    // Looks at the readable news, not at the groups in the store. If groups are held but none can
    // be read, an error still brings up TryAgain instead of an empty list.
    if (pages.error && news.length === 0) return <TryAgain {...pages} />;
    return (
      <LongList
        data={news}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <FeedNotificationRow news={item} />}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={<NothingYet>{strings.no_notifications_yet}</NothingYet>}
        ListFooterComponent={
          pages.isLoadingMore ? <View style={styles.foot}>{activityIndicator("small")}</View> : null
        }
        refreshControl={refreshControl(pages.reload)}
        showsVerticalScrollIndicator={false}
        onMomentumScrollBegin={feedAnalytics.analyticsTrack.notificationInterfaceScrolled}
        onEndReached={pages.loadMore}
        onEndReachedThreshold={0.25}
      />
    );
  }

  return (
    <View style={styles.page}>
      <PresentedNavigationBar showBack onPressLeft={goBack} title={strings.group_notifications} />
      {renderList()}
    </View>
  );
}

/**
 * Kept outside the scene so that it is the same component on each render. Defined inside, it would
 * be a new type each time, and React would mount the lines anew.
 */
const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.salt },
  line: { height: 1, backgroundColor: colors.ash },
  foot: { height: 50 },
});
