/*
 * Shows a post with its comments beneath it and a field for writing, and scrolls the list to the
 * comment that matters. The comments and their loading come from `page`, the states of editing and
 * reporting from `options`; what is added here are the refs to the list and the field, and the
 * waits before each scroll. Older comments are loaded by a button in the header, newer ones when
 * the end of the list is reached. During a change a second composer takes the place of the first,
 * which is hidden but stays mounted.
 */
import type { FlashListRef } from "@shopify/flash-list";
import { useCallback, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { FeedDetailContext } from "#/domain/constants/feed";
import type { FeedComment } from "#/domain/records/feed";
import { useWorkerState } from "#/state/hooks";
import type { HeldPost } from "#/state/social/feed/FeedState";
import { getPosterAndCommenterIds } from "#/state/social/feed/selectors";
import { strings } from "#/strings/tableB";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { KeyboardPlaceholder } from "#/ui/keyboard/KeyboardPlaceholder";
import { LongList } from "#/ui/lists/LongList";
import { RowGuard } from "#/ui/lists/RowGuard";
import { ButtonText } from "../kit/ButtonText";
import { FeedPostActionBar } from "../post/FeedPostActionBar";
import { FeedPostContent } from "../post/FeedPostContent";
import { FeedPostHeader } from "../post/FeedPostHeader";
import { FeedReactionCounts } from "../post/FeedReactionCounts";
import { openGroupOf } from "../post/openFromPost";
import { useFeedLinks } from "../useFeedLinks";
import { FeedCommentComposer } from "./FeedCommentComposer";
import { FeedMoreButtonOptionsModal } from "./FeedMoreButtonOptionsModal";
import { FeedPostComment } from "./FeedPostComment";
import { FeedReportModal } from "./FeedReportModal";
import type { ItemOptions } from "./useItemOptions";
import type { PostPage } from "./usePost";

/** Until the rows are measured the end of the list is not where it will be. */
const SETTLING_MS = 500;

type Props = {
  page: PostPage;
  post: HeldPost;
  belongsTo?: string;
  /** The last comment is the one that the member wants to see. */
  startsAtEnd: boolean;
  options: ItemOptions;
};

export function FeedPostDetail({ page, post, belongsTo, startsAtEnd, options }: Props) {
  const { comments, canComment } = page;
  const links = useFeedLinks();
  const nearby = useWorkerState(({ feed }) => getPosterAndCommenterIds(feed, post.id));
  const list = useRef<FlashListRef<FeedComment>>(null);
  const composer = useRef<{ focus: () => void }>(null);
  // False only on a page that starts at its end and hasn't scrolled there yet. Until then
  // `onEndReached` is left out, so the list can't ask for newer comments too early.
  const [isSettled, setIsSettled] = useState(!startsAtEnd);
  const { edited } = options;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once.
  useEffect(() => {
    if (isSettled) return;
    const timer = setTimeout(() => {
      showEnd();
      setIsSettled(true);
    }, SETTLING_MS);
    // Leaving the page within the wait cancels both the scroll and the change of state.
    return () => clearTimeout(timer);
  }, []);

  // The effect above can call this although it is declared later, since effects run after the
  // render. Once the page has closed the ref is empty and a late timer does nothing.
  const showEnd = () => list.current?.scrollToEnd({ animated: true });

  useEffect(() => {
    if (!edited) return;
    // Once the keyboard is up.
    const timer = setTimeout(
      () => list.current?.scrollToItem({ item: edited, viewPosition: 1, animated: true }),
      SETTLING_MS,
    );
    // When another comment is chosen within the wait, the scroll to the earlier one is dropped.
    return () => clearTimeout(timer);
  }, [edited]);

  // Runs when the first composer is done, which is also the case when blanks alone were posted and
  // nothing was sent.
  async function showOwn() {
    setTimeout(showEnd, SETTLING_MS);
    // What others wrote before it may push it down.
    await page.showNewest();
    // The first scroll is timed from the sending, this one from the end of the loading, when the
    // newest rows have come in.
    setTimeout(showEnd, SETTLING_MS);
  }

  // Taken out so that the callback below depends on this function alone, and not on the whole
  // `options` object.
  const { open: openOptions } = options;
  // Stays the same between renders so that the memoized comments aren't drawn again for nothing.
  // It has to change with `edited`, which decides the row that is highlighted; the list gets
  // `edited` as `extraData` for the same reason.
  const renderComment = useCallback(
    ({ item }: { item: FeedComment }) => (
      <RowGuard record={item}>
        <FeedPostComment
          comment={item}
          isEditing={item.id === edited?.id}
          onPressMore={openOptions}
          onPressUrl={links.open}
        />
      </RowGuard>
    ),
    [edited, openOptions, links.open],
  );
  // Where the member can't comment there is no composer, so a press on the counts does nothing.
  const write = () => composer.current?.focus();

  // The composer for a change has the comment's id as its key because it takes up its text only
  // once, when it mounts. Without the key, going from one comment to another would leave the first
  // one's text in the field.
  return (
    <View style={{ flex: 1 }}>
      <LongList
        ref={list}
        data={comments}
        keyExtractor={({ id }) => id}
        renderItem={renderComment}
        extraData={edited}
        ListHeaderComponent={
          <>
            <FeedPostHeader
              post={post}
              belongsTo={belongsTo}
              onPressGroup={() => openGroupOf(post, FeedDetailContext.FROM_FEED_POST_DETAIL)}
            />
            <FeedPostContent post={post} onPressUrl={(url) => links.open(url, post.id)} />
            <FeedReactionCounts post={post} onPressComments={write} />
            {canComment ? <FeedPostActionBar post={post} onPressComment={write} /> : null}
            <View style={styles.gap} />
            {page.hasOlder ? (
              <View style={styles.older}>
                {page.isLoadingOlder ? (
                  activityIndicator("small")
                ) : (
                  <ButtonText title={strings.load_older_comments} onPress={page.loadOlder} />
                )}
              </View>
            ) : null}
          </>
        }
        ListFooterComponent={
          page.isLoadingNewer ? <View style={styles.foot}>{activityIndicator("small")}</View> : null
        }
        refreshControl={refreshControl(page.reload)}
        showsVerticalScrollIndicator={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        onEndReached={isSettled ? page.loadNewer : undefined}
        onEndReachedThreshold={0.25}
      />
      {canComment ? (
        <KeyboardPlaceholder>
          {/* What was begun is there again after the change of another comment. */}
          <View style={edited && { display: "none" }}>
            <FeedCommentComposer post={post} nearby={nearby} field={composer} onDone={showOwn} />
          </View>
          {edited ? (
            <FeedCommentComposer
              key={edited.id}
              post={post}
              edited={edited}
              nearby={nearby}
              onDone={options.endEdit}
            />
          ) : null}
        </KeyboardPlaceholder>
      ) : null}
      {links.sheet}
      <FeedMoreButtonOptionsModal {...options.sheet} />
      {options.reported ? (
        <FeedReportModal post={post} {...options.reported} onClose={options.endReport} />
      ) : null}
    </View>
  );
}

/**
 * The minimum height of `older` keeps its row at 40 or more while the button and the indicator
 * change places.
 */
const styles = StyleSheet.create({
  gap: { height: 10 },
  older: { minHeight: 40, justifyContent: "center" },
  foot: { height: 50 },
});
