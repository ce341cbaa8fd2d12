/*
 * Draws the posts of the timeline or of a group as a long list that loads more near its end and
 * reloads when pulled down. The caller owns the posts and the pages; this component decides what
 * stands in their place during the first load or after a failure. Each row is a memoized cell
 * behind a guard. Apart from drawing, it reports posts as they come into sight.
 */
import type { FlashListRef, ViewToken } from "@shopify/flash-list";
import { type ReactElement, type Ref, useCallback, useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { FeedPost } from "#/domain/records/feed";
import type { HeldPost } from "#/state/social/feed/FeedState";
import { strings } from "#/strings/tableB";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { LongList } from "#/ui/lists/LongList";
import { RowGuard } from "#/ui/lists/RowGuard";
import { NothingYet } from "../kit/NothingYet";
import { FeedPostCell } from "../post/FeedPostCell";
import { reportImpression } from "../post/reports";
import type { FeedPages } from "./useFeedPages";

type Props = {
  /**
   * Lets the caller scroll the list, as useShowNewest does to go back to the top. It is empty
   * while the indicator or TryAgain stands in place of the list.
   */
  list?: Ref<FlashListRef<HeldPost>>;
  posts: readonly HeldPost[];
  pages: FeedPages;
  belongsTo: "timeline" | "group";
  isUnableToComment?: boolean;
  /** Above the first post. */
  header?: ReactElement;
  /**
   * Keep this and onPressUrl the same functions between renders. They reach each memoized cell,
   * and a new function would make all the cells in sight draw again.
   */
  onOpen: (post: FeedPost) => void;
  onPressUrl: (url: string, post: FeedPost) => void;
  /**
   * Called when the finger lifts after a drag, so once for each drag and not while the list glides
   * on.
   */
  trackScroll?: () => void;
};

/** Posts of the timeline or of a group. */
export function FeedFlatList({
  list,
  posts,
  pages,
  belongsTo,
  isUnableToComment = false,
  header,
  onOpen,
  onPressUrl,
  trackScroll,
}: Props) {
  const reportSeen = useImpressions();
  const renderPost = useCallback(
    ({ item }: { item: HeldPost }) => (
      <RowGuard record={item}>
        <FeedPostCell post={item} {...{ belongsTo, isUnableToComment, onOpen, onPressUrl }} />
      </RowGuard>
    ),
    [belongsTo, isUnableToComment, onOpen, onPressUrl],
  );
  // These returns must stay below the hooks above, since React needs the same hooks in the same
  // order on each render. The header, too, is absent while one of them applies.
  if (pages.isFirst) return activityIndicator("large");
  // With posts at hand an error does not replace the list, so a failed reload leaves the reader
  // where they were.
  if (pages.error && posts.length === 0) return <TryAgain {...pages} />;
  return (
    <LongList
      ref={list}
      data={posts}
      keyExtractor={({ id }) => id}
      renderItem={renderPost}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={header}
      ListEmptyComponent={<NothingYet>{strings.no_posts_yet}</NothingYet>}
      ListFooterComponent={
        pages.isLoadingMore ? <View style={styles.foot}>{activityIndicator("small")}</View> : null
      }
      contentContainerStyle={styles.list}
      refreshControl={refreshControl(pages.reload)}
      showsVerticalScrollIndicator={false}
      onEndReached={pages.loadMore}
      onEndReachedThreshold={0.25}
      onScrollEndDrag={trackScroll}
      viewabilityConfig={seenFromHereOn}
      onViewableItemsChanged={reportSeen}
    />
  );
}

/** Text and picture are in sight then, also on a small phone. */
const seenFromHereOn = { itemVisiblePercentThreshold: 70, minimumViewTime: 100 };

/** Reports each post once, when it is in sight. */
function useImpressions() {
  // Made once for each mount and changed in place, so adding an id causes no render and the
  // callback below stays the same function. When the list is mounted anew, it starts empty and
  // posts are reported again.
  const [seen] = useState(() => new Set<string>());
  return useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<HeldPost>[] }) => {
      // The list passes all the rows in sight, not just the new ones. If a and b are in sight
      // first and then b and c, the second call reports c alone.
      for (const { item } of viewableItems) {
        if (seen.has(item.id)) continue;
        seen.add(item.id);
        reportImpression(item);
      }
    },
    [seen],
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  // The button for a new post must not lie on the last one for good.
  list: { paddingBottom: 86 },
  gap: { height: 10, backgroundColor: colors.porcelain },
  foot: { height: 50, backgroundColor: colors.porcelain },
});
