/*
 * Turns a group of activities into one record and words it. `readNotification` comes first: it
 * parses what arrived as JSON, drops damaged activities and gives null if none is left. The other
 * exported functions take its result and need no checks of their own, since actor, object and
 * texts were checked there.
 */
import { strings } from "#/strings/tableB";
import { NOTIFICATION_POST_TEXT_CHARACTER_LIMIT, STREAM_REACTION_KIND } from "../constants/feed";
import type { FeedNotification, FeedNotificationGroup } from "../records/feed";
import { beginningOf } from "./characters";
import { isTextOrNothing } from "./shown";

const { LIKE, COMMENT, POST_MENTION, COMMENT_MENTION } = STREAM_REACTION_KIND;

/** The service counts no further. */
const MOST_ACTORS = 15;

/**
 * Actor and object may arrive as JSON text. The string is excluded here because `read` has parsed
 * it by then.
 */
type Actor = Exclude<FeedNotification["actor"], string>;
type Subject = Exclude<FeedNotification["object"], string>;

/** What one notification tells. */
export type FeedNews = {
  id: string;
  verb: string;
  /** Who did it last. */
  actor: Actor;
  object: Subject;
  actorCount: number;
  /** Of all who did it, each once. */
  photoUrls: string[];
  updatedAt: string;
};

/**
 * JSON may hold a bare number or text, which gives null like a parse error does. "null" passes the
 * type check, as null is an "object" too, and is returned as null.
 */
function read<Value extends object>(value: string | Value): Value | null {
  try {
    const record = typeof value === "string" ? JSON.parse(value) : value;
    return typeof record === "object" ? record : null;
  } catch {
    return null;
  }
}

/** Null if it can't be read, so that the others can. */
export function readNotification(group: FeedNotificationGroup): FeedNews | null {
  const activities = (group.activities ?? []).flatMap(({ verb, ...activity }) => {
    const actor = read(activity.actor);
    const object = read(activity.object);
    const isReadable =
      actor &&
      object?.postId &&
      object.target &&
      isTextOrNothing(object.commentText) &&
      isTextOrNothing(object.postText);
    return isReadable ? { verb, actor, object } : [];
  });
  // The first readable activity speaks for the group, so the order of the list matters. If the
  // first is damaged, the next one takes its place.
  const [latest] = activities;
  if (!latest) return null;
  // One person can stand behind several activities. With a count of 1 just the latest gives its
  // photo.
  const all = group.actor_count > 1 ? activities : [latest];
  return {
    id: group.id,
    ...latest,
    actorCount: group.actor_count,
    photoUrls: [...new Set(all.flatMap(({ actor }) => actor.photoUrl || []))],
    updatedAt: group.updated_at,
  };
}

/** "and 2 others", or nothing for one alone. */
export function othersOf({ actorCount }: FeedNews) {
  // A count of 3 gives "2 others". At 15 the true number may be higher, so it reads "14+ others".
  if (actorCount < 2) return "";
  const others = actorCount - 1;
  return `${others}${actorCount === MOST_ACTORS ? "+" : ""} ${strings.other(others)}`;
}

/**
 * A verb that isn't known gives an empty text, not an error.
 */
export function deedOf({ verb, actorCount }: FeedNews) {
  const isOne = actorCount < 2;
  switch (verb) {
    case LIKE:
      return isOne ? strings.liked_your_post_in_singular : strings.liked_your_post_in;
    case COMMENT:
      return isOne ? strings.commented_on_your_post_in_singular : strings.commented_on_your_post_in;
    case POST_MENTION:
      return isOne
        ? strings.mentioned_you_in_a_post_in_singular
        : strings.mentioned_you_in_a_post_in;
    case COMMENT_MENTION:
      return isOne
        ? strings.mentioned_you_in_a_comment_in_singular
        : strings.mentioned_you_in_a_comment_in;
    default:
      return "";
  }
}

/** The beginning of the post or the comment that it is about. */
export function quoteOf({ verb, object }: FeedNews) {
  const isAboutComment = verb === COMMENT || verb === COMMENT_MENTION;
  const text = (isAboutComment ? object.commentText : object.postText) ?? "";
  // Comparing the beginning with the whole text tells whether anything was cut, and so whether
  // dots are due. A missing text counts as empty and gets none.
  const quote = beginningOf(text, NOTIFICATION_POST_TEXT_CHARACTER_LIMIT);
  return quote === text ? text : `${quote}...`;
}
