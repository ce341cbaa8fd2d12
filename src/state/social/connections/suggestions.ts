/*
 * Keeps the suggested members as a table and as a sorted list, together with the paging numbers
 * for both. Adding a page and removing members must change the two together, since rows are read
 * from the list and membership is tested on the table.
 */
import { merge, replace } from "../../merge";
import type { Id } from "../../schemas/normalize";
import { uniqueBy } from "../../uniqueBy";
import type { ConnectionsActions } from "./actions";
import type { ConnectionsState } from "./state";
import { inOrder, without } from "./tables";

type Suggested = ReturnType<typeof ConnectionsActions.getMeConnectionsSuggested.success>;

export function addSuggestions(
  state: ConnectionsState,
  { response, payload }: Suggested,
): Partial<ConnectionsState> {
  const data = response.data ?? [];
  const askers = Object.values(state.connectionInvitations).map(({ fromUserId }) => fromUserId);
  // Members whose received request is held are left out, as they already stand among the
  // invitations.
  const page = data.filter(({ userId }) => !askers.includes(userId));
  const all = uniqueBy("userId", inOrder(state.connectionSuggestionsSorted, page, payload.offset));
  // The offset counts what the servers sent, not what was kept. Ten at offset 10, two of them
  // dropped, still move it to 20.
  return {
    connectionSuggestions: merge(
      state.connectionSuggestions,
      Object.fromEntries(all.map((one) => [one.userId, one])),
    ),
    connectionSuggestionsSorted: replace(state.connectionSuggestionsSorted, all),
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
  // Compared as strings, so 7 and "7" are the same member, and a repeated id lowers the numbers
  // once.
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
