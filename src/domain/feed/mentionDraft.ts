import { CONTENT_TYPE, MENTION_SYMBOL } from "../constants/feed";
import type { FeedMention } from "../records/feed";
import {
  type ContentPart,
  displayedTextOf,
  fullNameOf,
  joinTexts,
  processStringDiff,
  replaceNameWithMentionUserId,
  replaceStretch,
  type Stretch,
  transformMentionIdToFullName,
} from "./mentions";

/** A text that is being written. */
export type MentionDraft = {
  parts: ContentPart[];
  /** From the "@" on, while somebody is looked for. */
  asked: Stretch | null;
};

export const EMPTY_DRAFT: MentionDraft = { parts: [], asked: null };

/** What was typed behind the "@". Null when nobody is looked for. */
export const queryOf = ({ parts, asked }: MentionDraft) =>
  asked && displayedTextOf(parts).slice(asked.from + MENTION_SYMBOL.length, asked.to);

/**
 * Follows whatever happened to the field: a letter, a swiped word, a paste, a correction in the middle.
 * A typed "@" begins to look for somebody. A name that is written out again is a mention again.
 */
export function editDraft(
  draft: MentionDraft,
  displayed: string,
  mentioned: readonly FeedMention[],
): MentionDraft {
  const { parts, typed } = processStringDiff(draft.parts, displayed);
  const asked = draft.asked ? stillAsked(draft, displayed) : newlyAsked(displayed, typed);
  return { parts: findNames(parts, mentioned), asked };
}

function newlyAsked(displayed: string, { from, to }: Stretch) {
  const isAsked = displayed.slice(from, to).endsWith(MENTION_SYMBOL);
  return isAsked ? { from: to - MENTION_SYMBOL.length, to } : null;
}

/** Until the "@" is deleted, a blank or a new line follows, or the text changes elsewhere. */
function stillAsked({ parts, asked }: MentionDraft, displayed: string) {
  if (!asked) return null;
  const old = displayedTextOf(parts);
  const begin = old.slice(0, asked.from + MENTION_SYMBOL.length);
  const end = old.slice(asked.to);
  const to = displayed.length - end.length;
  const isElsewhere = !displayed.startsWith(begin) || !displayed.endsWith(end) || to < begin.length;
  return isElsewhere || /^\s|\n/.test(displayed.slice(begin.length, to)) ? null : { ...asked, to };
}

/**
 * Somebody's name is a mention wherever it stands as a whole: "Bo Lin" is not Bo Li. That is so until a
 * blank parts it from the next word.
 */
function findNames(parts: readonly ContentPart[], users: readonly FeedMention[]) {
  const text = displayedTextOf(parts);
  let end = 0;
  const whole = parts.map((part): ContentPart => {
    const from = end;
    end += part.displayedText.length;
    if (isWhole(text, { from, to: end })) return part;
    return { type: CONTENT_TYPE.TEXT, displayedText: part.displayedText };
  });
  return joinTexts(
    users.reduce(
      (found: ContentPart[], user) =>
        found.flatMap((part) =>
          part.type === CONTENT_TYPE.TEXT ? cutAtName(part.displayedText, user) : part,
        ),
      joinTexts(whole),
    ),
  );
}

const isLetter = (character = "") => /\p{L}/u.test(character);

const isWhole = (text: string, { from, to }: Stretch) =>
  !isLetter(text[from - 1]) && !isLetter(text[to]);

function cutAtName(text: string, user: FeedMention): ContentPart[] {
  const name = fullNameOf(user);
  let from = name ? text.indexOf(name) : -1;
  while (from >= 0 && !isWhole(text, stretch(from, name))) from = text.indexOf(name, from + 1);
  if (from < 0) return [{ type: CONTENT_TYPE.TEXT, displayedText: text }];
  return [
    { type: CONTENT_TYPE.TEXT, displayedText: text.slice(0, from) },
    tagOf(user),
    ...cutAtName(text.slice(from + name.length), user),
  ];
}

const stretch = (from: number, text: string): Stretch => ({ from, to: from + text.length });

const tagOf = (user: FeedMention): ContentPart => ({
  type: CONTENT_TYPE.TAG,
  userId: String(user.id),
  displayedText: fullNameOf(user),
});

/** Begins to look for somebody where the caret stands. */
export function askForName({ parts }: MentionDraft, caret: number): MentionDraft {
  const asked = stretch(caret, MENTION_SYMBOL);
  const symbol = { type: CONTENT_TYPE.TEXT, displayedText: MENTION_SYMBOL };
  return { parts: replaceStretch(parts, { from: caret, to: caret }, symbol), asked };
}

/** Puts a name in place of the "@" and what was typed behind it. */
export const mention = ({ parts, asked }: MentionDraft, user: FeedMention): MentionDraft =>
  asked ? { parts: replaceStretch(parts, asked, tagOf(user)), asked: null } : { parts, asked };

/** As it is sent: without blank lines, in both forms, and with those who are still mentioned in it. */
export function finishDraft({ parts }: MentionDraft, mentioned: readonly FeedMention[]) {
  const richText = replaceNameWithMentionUserId(parts)
    .replace(/\n\s*\n/g, "\n")
    .trim();
  const { output: text, mentionIds } = transformMentionIdToFullName(richText, mentioned);
  const mentions = Object.keys(mentionIds).flatMap(
    (userId) => mentioned.find(({ id }) => String(id) === userId) ?? [],
  );
  return { richText, text, mentions };
}
