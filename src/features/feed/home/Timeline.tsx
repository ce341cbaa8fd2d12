/*
 * Shows the posts of the timeline with a button for writing in the corner. The parent owns the
 * paging and passes it in; the posts are read from the feed state. Links in posts are handled by a
 * hook whose sheet has to be rendered here too.
 */
import type { FeedPost } from "#/domain/records/feed";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { useWorkerState } from "#/state/hooks";
import { getPosts } from "#/state/social/feed/selectors";
import { CornerCTA } from "../compose/CornerCTA";
import { FeedFlatList } from "../list/FeedFlatList";
import type { FeedPages } from "../list/useFeedPages";
import { usePostLinks } from "../list/usePostLinks";
import { useShowNewest } from "../list/useShowNewest";
import { groupOf, openGroupOf } from "../post/openFromPost";

type Props = { pages: FeedPages; onGoToGroups: () => void };

/** The posts of all groups that the member follows. */
export function Timeline({ pages, onGoToGroups }: Props) {
  const posts = useWorkerState(({ feed }) => getPosts(feed));
  // A function and not a value, so that it tells the situation at the moment of the call.
  const { isOnTop } = useScreen("FeedHome");
  const links = usePostLinks();
  const { list, showNewest } = useShowNewest(pages);
  return (
    <>
      <FeedFlatList
        list={list}
        posts={posts}
        pages={pages}
        belongsTo="timeline"
        onOpen={openPost}
        onPressUrl={links.openLink}
      />
      {pages.isFirst ? null : (
        <CornerCTA
          scene="FeedScene"
          onPosted={(target) => {
            // The timeline goes to its newest posts in any case. The group posted to opens only if
            // the home is still on top, so that a member who has moved on isn't pulled away from
            // another screen.
            showNewest();
            if (isOnTop()) openGroupOf({ target });
          }}
          onGoToGroups={onGoToGroups}
        />
      )}
      {links.sheet}
    </>
  );
}

/**
 * Stands outside the component, so the list gets the same function in every render.
 */
const openPost = (post: FeedPost) =>
  navigate("FeedPostDetail", { postId: post.id, belongsTo: "timeline", ...groupOf(post) });
