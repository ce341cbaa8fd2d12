import { useEffect, useRef, useState } from "react";
import { MENTION_SYMBOL } from "#/domain/constants/feed";
import { rowsOf } from "#/state/answers";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";
import type { SuggestedUser } from "#/state/social/feed/writing";

const LIMIT = 10;

/** The members whose name begins like this. Those nearby come first. */
export function useSuggestions(query: string | null, nearby: readonly string[]) {
  const dispatch = useAppDispatch();
  const [found, setFound] = useState<SuggestedUser[]>([]);
  /** Nobody's name begins like this, so none begins with more of it. */
  const inVain = useRef<string | null>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: who is nearby only puts them in order.
  useEffect(() => {
    if (query === null) {
      inVain.current = null;
      setFound([]);
      return;
    }
    if (inVain.current !== null && query.startsWith(inVain.current)) return;
    let isLate = false;
    const typed = query || MENTION_SYMBOL;
    dispatch(FeedActions.getTypeaheadFeed(typed, [...nearby], LIMIT, 0)).then((result) => {
      if (isLate) return;
      const users = isSuccess(result) ? rowsOf(result.response) : [];
      inVain.current = isSuccess(result) && users.length === 0 ? query : null;
      setFound(users);
    });
    return () => {
      isLate = true;
    };
  }, [query]);

  return query === null ? [] : found;
}
