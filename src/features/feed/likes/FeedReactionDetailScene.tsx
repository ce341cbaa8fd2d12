/*
 * Lists the members who like one post, with the post's id taken from the route. useLikes supplies
 * both the rows and the state of loading, and renderList picks from these between an indicator, an
 * offer to try again and the list. Scrolling near the end asks for more, pulling down reloads, and
 * a tap on a row leads to that member's profile.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { fullNameOf } from "#/domain/feed/mentions";
import type { FeedLike } from "#/domain/records/feed";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { AvatarPhoto } from "#/shared/people/AvatarPhoto";
import { strings } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { LongList } from "#/ui/lists/LongList";
import { BodyText1 } from "#/ui/typography/Typography";
import { FeedHeadline } from "../post/FeedAuthor";
import { useLikes } from "./useLikes";

/** Who likes a post. */
export function FeedReactionDetailScene() {
  const { params, goBack } = useScreen("FeedReactionDetail");
  // The rest, list, carries the loading state and the calls reload and loadMore. It is also spread
  // whole into TryAgain.
  const { likes, ...list } = useLikes(params.postId);

  function renderList() {
    // These checks go from the first load to the list, and their order counts. An error takes over
    // the page only when there is no like to show: if a reload fails with 10 likes held, those 10
    // stay in sight.
    if (list.isFirst) return activityIndicator("large");
    if (list.error && likes.length === 0) return <TryAgain {...list} />;
    return (
      <LongList
        data={likes}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <FeedReactionListRow like={item} />}
        ItemSeparatorComponent={Line}
        ListFooterComponent={
          list.isLoadingMore ? <View style={styles.foot}>{activityIndicator("small")}</View> : null
        }
        refreshControl={refreshControl(list.reload)}
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.25}
      />
    );
  }

  return (
    <View style={styles.page}>
      <PresentedNavigationBar showBack onPressLeft={goBack} title={strings.likes} />
      {renderList()}
    </View>
  );
}

/**
 * The row works without a user record: the name is then empty and the headline is left out. The
 * tap still finds its way, because it uses the like's own user_id, turned into a number for the
 * route, "12" into 12.
 */
const FeedReactionListRow = ({ like: { user, user_id } }: { like: FeedLike }) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => navigate("KelvoProfile", { userId: Number(user_id) })}
    style={({ pressed }) => [styles.row, pressed && { opacity: 0.2 }]}
  >
    <AvatarPhoto photoUrl={user?.data?.photoUrl} />
    <View style={{ flex: 1 }}>
      <BodyText1 bold>{user ? fullNameOf(user) : ""}</BodyText1>
      <FeedHeadline user={user} />
    </View>
  </Pressable>
);

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.salt },
  row: { flexDirection: "row", alignItems: "center", gap: 10, padding: 15 },
  line: { height: 1, backgroundColor: colors.ash },
  foot: { height: 50 },
});
