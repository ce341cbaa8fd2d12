import { CONTENT_TYPE, POST_CHARACTER_DISPLAY_LIMIT, POST_NEW_LINE_LIMIT } from "../constants/feed";
import type { FeedPost } from "../records/feed";
import { beginningOf } from "./characters";
import { findLinks, isMailAddress, removeUrlAtEnd, shortenURL } from "./links";
import { type ContentPart, type MentionedUser, parseTextWithTags } from "./mentions";

const { TEXT, LINK } = CONTENT_TYPE;

export type ShownPart = ContentPart | { type: typeof LINK; displayedText: string; url: string };

/** Cuts a text at its mentions and links. */
export const contentOf = (text: string, users: readonly MentionedUser[]): ShownPart[] =>
  parseTextWithTags(text, users).flatMap((part) =>
    part.type === TEXT ? cutAtLinks(part.displayedText) : part,
  );

function cutAtLinks(text: string): ShownPart[] {
  const parts: ShownPart[] = [];
  let end = 0;
  for (const { from, to, url } of findLinks(text)) {
    const displayedText = isMailAddress(url) ? url.slice("mailto:".length) : shortenURL(url);
    parts.push({ type: TEXT, displayedText: text.slice(end, from) });
    parts.push({ type: LINK, displayedText, url });
    end = to;
  }
  parts.push({ type: TEXT, displayedText: text.slice(end) });
  return parts.filter(({ displayedText }) => displayedText);
}

/** What a post says. The link at its end is left out where its preview shows it. */
export function textOfPost({ object }: FeedPost) {
  const { richText, text, url, attachments, ogData } = object.data ?? {};
  const written = (richText || text || "").trim();
  const hasPreview = url && !attachments?.images?.[0] && ogData?.images?.[0];
  return hasPreview ? removeUrlAtEnd(written, url) : written;
}

/**
 * The beginning of a text that is too long or has too many lines, or null. A name, a link or an emoji is
 * there as a whole or not at all.
 */
export function shorten(parts: readonly ShownPart[]): ShownPart[] | null {
  const text = parts.map(({ displayedText }) => displayedText).join("");
  if (text.length > POST_CHARACTER_DISPLAY_LIMIT) {
    const shown = beginning(parts, POST_CHARACTER_DISPLAY_LIMIT);
    const last = shown.pop();
    const end =
      last?.type === TEXT ? { ...last, displayedText: last.displayedText.trimEnd() } : last;
    return [...shown, ...(end ? [end] : []), { type: TEXT, displayedText: "- " }];
  }
  const lines = text.split("\n");
  if (lines.length <= POST_NEW_LINE_LIMIT) return null;
  return beginning(parts, lines.slice(0, POST_NEW_LINE_LIMIT).join("\n").length + 1);
}

function beginning(parts: readonly ShownPart[], length: number) {
  const shown: ShownPart[] = [];
  let rest = length;
  for (const part of parts) {
    const { type, displayedText } = part;
    if (displayedText.length > rest) {
      if (type === TEXT) shown.push({ type, displayedText: beginningOf(displayedText, rest) });
      break;
    }
    shown.push(part);
    rest -= displayedText.length;
  }
  return shown;
}
