import type { ConnectionsActions } from "./actions";
import type { ConnectionsState } from "./state";
import { without } from "./tables";

type Suggested = ReturnType<typeof ConnectionsActions.getMeConnectionsSuggested.success>;

export function addSuggestions(
  state: ConnectionsState,
  { response, payload }: Suggested,
): Partial<ConnectionsState> {
  const data = response.data ?? [];
  const fresh = data.filter(({ userId }) => !(userId in state.connectionSuggestions));
  return {
    connectionSuggestions: {
      ...state.connectionSuggestions,
      ...Object.fromEntries(fresh.map((one) => [one.userId, one])),
    },
    connectionSuggestionsSorted: [...state.connectionSuggestionsSorted, ...fresh],
    connectionSuggestionsFullCount: response.count ?? 0,
    connectionSuggestionsOffset: payload.offset + data.length,
    connectionsSuggestionsLimitReached: data.length === 0,
  };
}

/** The user has asked this member, or doesn't want to see them suggested. */
export function removeSuggestion(
  state: ConnectionsState,
  userId: number | string,
): Partial<ConnectionsState> {
  const left = state.connectionSuggestionsSorted.filter(
    (one) => String(one.userId) !== String(userId),
  );
  return {
    connectionSuggestions: without(state.connectionSuggestions, [userId]),
    connectionSuggestionsSorted: left,
    connectionSuggestionsFullCount: Math.max(0, state.connectionSuggestionsFullCount - 1),
    connectionSuggestionsOffset: left.length,
  };
}
