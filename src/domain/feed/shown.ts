import { STREAM_CHARACTER_LIMIT } from "../constants/feed";
import type { FeedComment, FeedPost } from "../records/feed";
import { visibleLength } from "./characters";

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
