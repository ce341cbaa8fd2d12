import { useLayoutEffect, useRef, useState } from "react";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { MENTION_SYMBOL } from "#/domain/constants/feed";
import {
  askForName,
  EMPTY_DRAFT,
  editDraft,
  finishDraft,
  type MentionDraft,
  mention,
  queryOf,
} from "#/domain/feed/mentionDraft";
import {
  displayedTextOf,
  parseTextWithTags,
  replaceNameWithMentionUserId,
} from "#/domain/feed/mentions";
import type { FeedMention } from "#/domain/records/feed";
import { placeCaret } from "#/platform/inputs/StyledTextInput";
import type { TextInput } from "#/platform/inputs/TextInput";
import { useSuggestions } from "./useSuggestions";

export type MentionText = ReturnType<typeof useMentionText>;

/**
 * The text of a post or a comment while it is written. With `mentionsEnabled` an "@" proposes members:
 * first those `nearby`.
 */
export function useMentionText(mentionsEnabled: boolean, nearby: readonly string[] = []) {
  const [draft, setDraft] = useState(EMPTY_DRAFT);
  const [mentioned, setMentioned] = useState<readonly FeedMention[]>([]);
  const suggestions = useSuggestions(mentionsEnabled ? queryOf(draft) : null, nearby);
  const field = useRef<TextInput>(null);
  const caret = useRef<number | null>(null);
  const [moved, setMoved] = useState<{ to: number } | null>(null);

  const displayed = displayedTextOf(draft.parts);

  // A phone leaves the caret behind when the text changes by itself.
  useLayoutEffect(() => {
    if (moved) placeCaret(field.current, moved.to);
  }, [moved]);

  function change(next: MentionDraft, to: number) {
    setDraft(next);
    setMoved({ to });
    caret.current = to;
    field.current?.focus();
  }

  return {
    field,
    parts: draft.parts,
    displayed,
    /** As it is stored: with ids in place of names. */
    stored: replaceNameWithMentionUserId(draft.parts),
    suggestions,
    finish: () => finishDraft(draft, mentioned),

    /** Begins with a text that was stored before. */
    start(stored: string, users: readonly FeedMention[]) {
      setDraft({ parts: parseTextWithTags(stored, users), asked: null });
      setMentioned(users);
      caret.current = null;
    },

    type: (text: string) => setDraft(editDraft(draft, text, mentioned)),
    onCaret: (at: number) => {
      caret.current = at;
    },

    /** Proposes members without an "@" being typed. */
    ask() {
      feedAnalytics.analyticsTrack.feedMentionsIconPressed();
      const at = Math.min(caret.current ?? displayed.length, displayed.length);
      change(askForName(draft, at), at + MENTION_SYMBOL.length);
    },

    mention({ id, firstName, lastName }: FeedMention) {
      feedAnalytics.analyticsTrack.feedMentionDropdownPressed();
      const user = { id, firstName, lastName };
      const next = mention(draft, user);
      const added = displayedTextOf(next.parts).length - displayed.length;
      setMentioned((others) => [...others.filter((one) => one.id !== id), user]);
      change(next, (draft.asked?.to ?? displayed.length) + added);
    },
  };
}
