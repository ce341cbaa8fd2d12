/*
 * Lists a group's posts page by page and offers a button for writing a new one. The pages are
 * requested with the group's read token, and the store, not the response, tells the list what it
 * holds and where to go on. After a post is written, the page either shows its newest posts or
 * turns into the page of the group the post went to.
 */
import type { ReactElement } from "react";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { POST_FETCH_LIMIT } from "#/domain/constants/feed";
import type { FeedGroup, FeedId, FeedPost } from "#/domain/records/feed";
import { navigate, push } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";
import { getGroupPosts } from "#/state/social/feed/selectors";
import { CornerCTA } from "../compose/CornerCTA";
import { factsOf, namesOf, useReadTimeline } from "../groups/useGroup";
import { FeedFlatList } from "../list/FeedFlatList";
import { useFeedPages } from "../list/useFeedPages";
import { usePostLinks } from "../list/usePostLinks";
import { useShowNewest } from "../list/useShowNewest";
import { groupOf } from "../post/openFromPost";

/**
 * The token is a plain string here, so the caller must have one before it renders the list, as
 * GroupPage does.
 */
type Props = { group: FeedGroup; readToken: string; header: ReactElement };

/** The posts of one group, the newest first. */
export function GroupPosts({ group, readToken, header }: Props) {
  const dispatch = useAppDispatch();
  const { feedId } = group;
  const userId = useWorkerState(({ me }) => me.id ?? 0);
  const posts = useWorkerState(({ feed }) => getGroupPosts(feed, feedId));
  const links = usePostLinks();
  const { setParams } = useScreen("FeedDetail");
  /** The post went to another group, and this page follows it there. */
  const showGroup = (target: FeedId) => setParams(groupOf({ target }));
  // The first function asks for a page at an offset, and the second reads from the feed state how
  // far the group has come. A group with nothing stored reads as count 0, offset 0 and not
  // complete, so paging begins at the start.
  const pages = useFeedPages(
    (offset) =>
      dispatch(
        FeedActions.getGroupPosts({
          authToken: readToken,
          ...namesOf(group),
          userId,
          limit: POST_FETCH_LIMIT,
          offset,
        }),
      ),
    ({ postIdsByFeedId, postOffsetByFeedId, allPostsFetchedByFeedId }) => ({
      count: postIdsByFeedId[feedId]?.length ?? 0,
      offset: postOffsetByFeedId[feedId] ?? 0,
      isComplete: allPostsFetchedByFeedId[feedId] ?? false,
    }),
  );
  // The list and showNewest belong together: the list has to be handed to FeedFlatList for
  // showNewest to act on it.
  const { list, showNewest } = useShowNewest(pages);
  const readTimeline = useReadTimeline();

  function showPosted(target: FeedId) {
    // The timeline is read anew whichever group was chosen, and nothing here waits for it.
    readTimeline();
    // On the page of "a:b", a post to "a:b" stays and shows the newest, while one to "a:c" changes
    // the params to that group.
    if (target === feedId) showNewest();
    else showGroup(target);
  }

  // The writing button waits for the first load to end. Commenting needs membership, so an unset
  // isFollowing also counts as unable.
  return (
    <>
      <FeedFlatList
        list={list}
        posts={posts}
        pages={pages}
        belongsTo="group"
        isUnableToComment={!group.isFollowing}
        header={header}
        onOpen={openPost}
        onPressUrl={links.openLink}
        trackScroll={() => feedAnalytics.analyticsTrack.groupPageScrolled(factsOf(group))}
      />
      {pages.isFirst ? null : (
        <CornerCTA
          scene="FeedDetailScene"
          group={feedId}
          onPosted={showPosted}
          onGoToGroups={() => navigate("FeedHome", { initialTab: 1 })}
        />
      )}
      {links.sheet}
    </>
  );
}

/**
 * The group sent along is taken from the post, not from the page. Standing outside the component,
 * the function stays the same between renders.
 */
const openPost = (post: FeedPost) =>
  push("FeedPostDetail", { postId: post.id, belongsTo: "group", ...groupOf(post) });
