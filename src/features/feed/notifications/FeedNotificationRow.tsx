/*
 * Draws one notification as photos beside a sentence. The sentence is pieced together from the
 * news and the string table, and a tap on it opens the post. The photos have a target of their
 * own: a single one leads to the member's profile, while a pair opens the post like the text does.
 * Each way is tracked under its own event.
 */
import type { ComponentType } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { STREAM_REACTION_KIND } from "#/domain/constants/feed";
import { deedOf, type FeedNews, othersOf, quoteOf } from "#/domain/feed/notifications";
import { navigate, push } from "#/navigation/navigation";
import { strings } from "#/strings/tableB";
import { BorderedAvatar } from "#/ui/display/BorderedAvatar";
import { CommentIcon, LikedIcon, MentionIcon } from "#/ui/icons/feed";
import { BodyText1 } from "#/ui/typography/Typography";
import { groupOf } from "../post/openFromPost";
import { useTimeAgo } from "../useTimeAgo";

const { LIKE, COMMENT, POST_MENTION, COMMENT_MENTION } = STREAM_REACTION_KIND;

/** "Ann and 2 others liked your post in Everyone." It opens the post. */
export function FeedNotificationRow({ news }: { news: FeedNews }) {
  const { actor, object, verb, actorCount, updatedAt } = news;
  // Falsy when there is nobody to add; the "and" is then dropped along with the bold words. Each
  // piece of the sentence brings its own space, so one left out leaves no double gap.
  const others = othersOf(news);
  const quote = quoteOf(news);
  const timeAgo = useTimeAgo(updatedAt, { shouldHideAgo: true });

  // Shared by the text and by a pair of photos, so both lead to the same place and are tracked
  // alike.
  function open() {
    const { postId, commentId } = object;
    // belongsTo is "timeline" even for a post in a group; the group comes from groupOf. An empty
    // commentId becomes undefined, so that no comment counts as selected.
    push("FeedPostDetail", {
      postId,
      ...groupOf(object),
      belongsTo: "timeline",
      selectedCommentId: commentId || undefined,
    });
    feedAnalytics.analyticsTrack.notificationPressed();
  }

  return (
    <View style={styles.row}>
      <Photos news={news} onOpen={open} />
      <Pressable
        accessibilityRole="button"
        onPress={open}
        style={({ pressed }) => [styles.text, pressed && { opacity: 0.2 }]}
      >
        <BodyText1>
          {verb === LIKE && actorCount === 1 && strings.letter_a_before_name_spanish_only
            ? `${strings.letter_a_before_name_spanish_only} `
            : ""}
          <BodyText1 bold>{`${actor.firstName ?? ""} `}</BodyText1>
          {others ? `${strings.and} ` : ""}
          {others ? <BodyText1 bold>{`${others} `}</BodyText1> : null}
          {`${deedOf(news)} `}
          <BodyText1 bold>{object.displayName}</BodyText1>
          {quote ? <BodyText1 dark>{`: "${quote}"`}</BodyText1> : null}
          {` ${timeAgo}`}
        </BodyText1>
      </Pressable>
    </View>
  );
}

/**
 * Partial, because a verb may come that has no entry here. Its lookup gives undefined, and the
 * photos are then drawn without a badge.
 */
const badges: Partial<Record<string, ComponentType>> = {
  [LIKE]: LikedIcon,
  [COMMENT]: CommentIcon,
  [POST_MENTION]: MentionIcon,
  [COMMENT_MENTION]: MentionIcon,
};

type PhotosProps = { news: FeedNews; onOpen: () => void };

/** The photo of one member leads to their profile. */
function Photos({ news: { actor, photoUrls, verb }, onOpen }: PhotosProps) {
  const Badge = badges[verb];
  // At most two photos are shown. Of a, b and c, a lies in front, b behind it, and c is left out.
  // The second photo also decides how the whole area behaves: if it is missing or empty, the row
  // counts as that of one member.
  const [first, second] = photoUrls;

  function openProfile() {
    // Without an id there is no profile to open, so the tap does nothing and is not tracked.
    if (!actor.id) return;
    navigate("KelvoProfile", { userId: Number(actor.id) });
    feedAnalytics.analyticsTrack.notificationProfilePressed();
  }

  // A pair of photos is hidden from screen readers as a control, since the text beside it already
  // opens the same post. A single photo stays a button, named after the member. In the pair, the
  // one behind is drawn first so that the other covers it.
  return (
    <Pressable
      accessibilityRole={second ? undefined : "button"}
      accessibilityLabel={second ? undefined : (actor.firstName ?? undefined)}
      accessible={!second}
      onPress={second ? onOpen : openProfile}
      style={styles.photos}
    >
      {second ? (
        <>
          <View style={styles.behind}>
            <BorderedAvatar photoUrl={second} scale={30 / 48} shouldHideBorder />
          </View>
          <View style={styles.before}>
            <BorderedAvatar photoUrl={first} scale={30 / 48} />
          </View>
        </>
      ) : (
        <BorderedAvatar photoUrl={first} scale={35 / 48} shouldHideBorder />
      )}
      {Badge ? (
        <View style={styles.badge} pointerEvents="none">
          <Badge />
        </View>
      ) : null}
    </Pressable>
  );
}

/**
 * The photos' marginTop and the text's paddingVertical are both 15, which lets the two columns
 * begin at the same height; change them together. The badge and the paired photos are placed
 * within the box of 60 by 48.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", paddingHorizontal: 10 },
  text: { flex: 1, paddingVertical: 15, paddingLeft: 10 },
  photos: { width: 60, height: 48, marginTop: 15, alignItems: "center" },
  behind: { position: "absolute", top: 0, left: 23 },
  before: { position: "absolute", top: 9, left: 0 },
  badge: { position: "absolute", right: 4, bottom: 0, transform: [{ scale: 0.8 }] },
});
