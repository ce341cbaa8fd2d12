import { getFullName } from "#/domain/getFullName";
import { CONTENT_TYPE, MENTION_SYMBOL } from "../constants/feed";
import type { FeedMention, FeedUser } from "../records/feed";

const { TEXT, TAG } = CONTENT_TYPE;

/**
 * What people write is stored with "@" and an id in place of each name: "Thanks @101!". Readers see
 * "Thanks Ana Torres!".
 */

/** With the names at the top, or under `data` as the feed service has them. */
export type MentionedUser = FeedUser | FeedMention;

/** A piece of a text. */
export type ContentPart =
  | { type: typeof TEXT; displayedText: string }
  | { type: typeof TAG; displayedText: string; userId: string };

/** Nobody sees it. It keeps digits that are typed behind a name apart from the id. */
const BORDER = "\u2060";

const token = new RegExp(`${MENTION_SYMBOL}([\\d-]+)${BORDER}?`, "g");

export const fullNameOf = (user: MentionedUser) =>
  getFullName("data" in user ? user.data : (user as FeedMention));

/** Cuts a text at its mentions. Only the id of one of these users makes one, so "@6pm" stays a text. */
export function parseTextWithTags(text: string, users: readonly MentionedUser[]): ContentPart[] {
  const parts: ContentPart[] = [];
  let end = 0;
  const addText = (until?: number) => {
    const displayedText = text.slice(end, until);
    if (displayedText) parts.push({ type: TEXT, displayedText });
  };
  for (const { 0: written, 1: userId = "", index } of text.matchAll(token)) {
    const user = users.find(({ id }) => String(id) === userId);
    if (!user) continue;
    addText(index);
    parts.push({ type: TAG, displayedText: fullNameOf(user), userId });
    end = index + written.length;
  }
  addText();
  return parts;
}

/** The text for readers without mentions, "Thanks @Ana Torres!", and who is in it. */
export function transformMentionIdToFullName(text: string, users: readonly MentionedUser[]) {
  const parts = parseTextWithTags(text, users);
  const output = parts.map(({ type, displayedText }) =>
    type === TAG ? MENTION_SYMBOL + displayedText : displayedText,
  );
  const ids = parts.flatMap((part) => (part.type === TAG ? [[part.userId, true]] : []));
  return { output: output.join(""), mentionIds: Object.fromEntries(ids) as Record<string, true> };
}

/** The opposite of `parseTextWithTags`: the text as it is stored. */
export function replaceNameWithMentionUserId(parts: readonly ContentPart[]) {
  return parts
    .map((part, i) => {
      if (part.type === TEXT) return part.displayedText;
      const isBeforeDigit = /^[\d-]/.test(parts[i + 1]?.displayedText ?? "");
      return MENTION_SYMBOL + part.userId + (isBeforeDigit ? BORDER : "");
    })
    .join("");
}

/** What people see of it. */
export const displayedTextOf = (parts: readonly ContentPart[]) =>
  parts.map(({ displayedText }) => displayedText).join("");

/** A stretch of the text that people see. */
export type Stretch = { from: number; to: number };

/** Puts something in place of a stretch of the seen text. A name that is cut into is a mention no more. */
export function replaceStretch(
  parts: readonly ContentPart[],
  { from, to }: Stretch,
  replacement: ContentPart,
): ContentPart[] {
  const before: ContentPart[] = [];
  const after: ContentPart[] = [];
  let start = 0;
  for (const part of parts) {
    const { displayedText } = part;
    const end = start + displayedText.length;
    if (end <= from) before.push(part);
    else if (start >= to) after.push(part);
    else {
      before.push({ type: TEXT, displayedText: displayedText.slice(0, Math.max(0, from - start)) });
      after.push({ type: TEXT, displayedText: displayedText.slice(Math.max(0, to - start)) });
    }
    start = end;
  }
  return joinTexts([...before, replacement, ...after]);
}

/** Leaves out empty texts, and makes one of those that follow each other. */
export function joinTexts(parts: readonly ContentPart[]) {
  const joined: ContentPart[] = [];
  for (const part of parts) {
    const last = joined.at(-1);
    if (part.type === TEXT && last?.type === TEXT) {
      joined[joined.length - 1] = {
        type: TEXT,
        displayedText: last.displayedText + part.displayedText,
      };
    } else if (part.displayedText) joined.push(part);
  }
  return joined;
}

/**
 * Follows an edit of the seen text, wherever in it something was typed, pasted or deleted. The names
 * that it left alone stay mentions. `typed` is where the new letters stand.
 */
export function processStringDiff(parts: readonly ContentPart[], newDisplayed: string) {
  const old = displayedTextOf(parts);
  const shorter = Math.min(old.length, newDisplayed.length);
  let from = 0;
  while (from < shorter && old[from] === newDisplayed[from]) from += 1;
  let rest = 0;
  while (rest < shorter - from && old.at(-1 - rest) === newDisplayed.at(-1 - rest)) rest += 1;
  const typed: Stretch = { from, to: newDisplayed.length - rest };
  const replacement = { type: TEXT, displayedText: newDisplayed.slice(from, typed.to) };
  return { parts: replaceStretch(parts, { from, to: old.length - rest }, replacement), typed };
}
