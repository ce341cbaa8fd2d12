import type { Id } from "../../schemas/normalize";
import type { ConnectionsActions } from "./actions";
import type { ConnectionsState } from "./state";
import { without } from "./tables";

type Suggested = ReturnType<typeof ConnectionsActions.getMeConnectionsSuggested.success>;

export function addSuggestions(
  state: ConnectionsState,
  { response, payload }: Suggested,
): Partial<ConnectionsState> {
  const data = response.data ?? [];
  const askers = Object.values(state.connectionInvitations).map(({ fromUserId }) => fromUserId);
  const fresh = data.filter(
    ({ userId }) => !(userId in state.connectionSuggestions) && !askers.includes(userId),
  );
  return {
    ...(fresh.length > 0 && {
      connectionSuggestions: {
        ...state.connectionSuggestions,
        ...Object.fromEntries(fresh.map((one) => [one.userId, one])),
      },
      connectionSuggestionsSorted: [...state.connectionSuggestionsSorted, ...fresh],
    }),
    connectionSuggestionsFullCount: response.count ?? 0,
    connectionSuggestionsOffset: payload.offset + data.length,
    connectionsSuggestionsLimitReached: data.length === 0,
  };
}

/** One of both has asked the other, or the user doesn't want to see them suggested. */
export function removeSuggestions(
  state: ConnectionsState,
  userIds: Id[],
): Partial<ConnectionsState> {
  const gone = new Set(userIds.map(String));
  const left = state.connectionSuggestionsSorted.filter(({ userId }) => !gone.has(String(userId)));
  const { connectionSuggestionsFullCount: count, connectionSuggestionsOffset: offset } = state;
  return {
    connectionSuggestions: without(state.connectionSuggestions, userIds),
    connectionSuggestionsSorted: left,
    connectionSuggestionsFullCount: Math.max(0, count - gone.size),
    // Everybody behind them moves up.
    connectionSuggestionsOffset: Math.max(0, Math.min(left.length, offset - gone.size)),
  };
}
