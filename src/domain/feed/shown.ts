import { STREAM_CHARACTER_LIMIT } from "../constants/feed";
import type { FeedComment, FeedPost } from "../records/feed";

// Phones have no Intl.Segmenter. Two letters make a flag; accents, skin tones and what a joiner adds
// belong to the character before them.
const character =
  /(?:[\u{1f1e6}-\u{1f1ff}]{2}|.)(?:[\u0300-\u036f\u20d0-\u20ff\ufe00-\ufe0f\u{1f3fb}-\u{1f3ff}]|\u200d.)*/gsu;

/** The number of characters as a reader counts them: an emoji or an accented letter is one. */
const visibleLength = (text: string) => text.match(character)?.length ?? 0;

/** Deleted and overlong posts are not shown. A photo needs no text. */
export function isPostShown({ deleted_at, object }: FeedPost) {
  const text = object?.data?.text ?? "";
  const isShort = text.length <= STREAM_CHARACTER_LIMIT;
  return !deleted_at && (isShort || visibleLength(text) <= STREAM_CHARACTER_LIMIT);
}

/** Deleted, empty and overlong comments are not shown. */
export function isCommentShown({ deleted_at, data }: FeedComment) {
  const length = data?.text?.length ?? 0;
  return !deleted_at && length > 0 && length <= STREAM_CHARACTER_LIMIT;
}
