import { STREAM_CHARACTER_LIMIT } from "../constants/feed";
import type { FeedComment, FeedPost } from "../records/feed";
import { visibleLength } from "./characters";

/** Deleted and overlong posts are not shown. A photo needs no text. */
export function isPostShown({ deleted_at, object }: FeedPost) {
  const text = object?.data?.text ?? "";
  const isShort = text.length <= STREAM_CHARACTER_LIMIT;
  return !deleted_at && (isShort || visibleLength(text) <= STREAM_CHARACTER_LIMIT);
}

export const isTextOrNothing = (value: unknown) =>
  typeof value === "string" || value === undefined || value === null;

/** Comments reach the feed service unseen by our own servers, so they can hold anything. */
const isReadable = ({ text, richText, mentions }: FeedComment["data"]) =>
  typeof text === "string" &&
  isTextOrNothing(richText) &&
  (!mentions ||
    (Array.isArray(mentions) && mentions.every((one) => typeof one === "object" && one !== null)));

/** Deleted, empty and overlong comments are not shown. */
export function isCommentShown({ deleted_at, data }: FeedComment) {
  if (deleted_at || !data?.text || !isReadable(data)) return false;
  return data.text.length <= STREAM_CHARACTER_LIMIT;
}
