import { STREAM_CHARACTER_LIMIT } from "../constants/feed";
import type { FeedComment, FeedMention, FeedPost } from "../records/feed";
import { visibleLength } from "./characters";

const isRecord = (value: unknown): value is object => typeof value === "object" && value !== null;

export const isTextOrNothing = (value: unknown) =>
  typeof value === "string" || value === undefined || value === null;

/** Deleted, damaged and overlong posts are not shown. A photo needs no text. */
export function isPostShown(post: FeedPost | null) {
  const data = post?.object?.data;
  if (!post || post.deleted_at || !isRecord(post.actor) || !isRecord(data)) return false;
  if (!isTextOrNothing(data.text) || !isTextOrNothing(data.richText)) return false;
  const text = data.text ?? "";
  return text.length <= STREAM_CHARACTER_LIMIT || visibleLength(text) <= STREAM_CHARACTER_LIMIT;
}

const isMention = (value: unknown) => {
  if (!isRecord(value)) return false;
  const { id, firstName, lastName } = value as Partial<FeedMention>;
  const isId = typeof id === "string" || typeof id === "number";
  return isId && isTextOrNothing(firstName) && isTextOrNothing(lastName);
};

/** Comments reach the feed service unseen by our own servers, so they can hold anything. */
const isReadable = ({ text, richText, mentions }: FeedComment["data"]) =>
  typeof text === "string" &&
  isTextOrNothing(richText) &&
  (!mentions || (Array.isArray(mentions) && mentions.every(isMention)));

/** Deleted, empty and overlong comments are not shown. */
export function isCommentShown(comment: FeedComment | null) {
  const data = comment?.data;
  if (comment?.deleted_at || !data?.text || !isReadable(data)) return false;
  return data.text.length <= STREAM_CHARACTER_LIMIT;
}
