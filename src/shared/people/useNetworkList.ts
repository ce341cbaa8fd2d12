import { useStore } from "react-redux";
import type { ConnectionType } from "#/domain/constants/connections";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { ConnectionsActions, forgetInvitations } from "#/state/social/connections/actions";
import { networkRows } from "#/state/social/connections/rows";
import type { ConnectionsState } from "#/state/social/connections/state";
import { usePages } from "#/ui/hooks/usePages";

const { getMeConnectionsRequested, getMeConnectionsSuggested } = ConnectionsActions;

/** With so many the network tab offers the way to all. */
const ENOUGH = 7;

const progress = {
  CONNECTION_INVITATION: (state: ConnectionsState) => ({
    offset: state.connectionInvitationsOffset,
    isComplete: state.connectionInvitationsLimitReached,
  }),
  CONNECTION_SUGGESTION: (state: ConnectionsState) => ({
    offset: state.connectionSuggestionsOffset,
    isComplete: state.connectionsSuggestionsLimitReached,
  }),
};

/**
 * Those who asked the user to connect, or whom the user may know, page by page.
 *
 * @param includeReferrer also suggests who invited the user to the app.
 */
export function useNetworkList(type: ConnectionType, includeReferrer = false) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<{ connections: ConnectionsState }>();
  const rows = useSharedState(networkRows[type]);

  const find = (offset: number): Promise<ApiResult> =>
    type === "CONNECTION_INVITATION"
      ? dispatch(getMeConnectionsRequested("received", offset))
      : dispatch(getMeConnectionsSuggested(offset, includeReferrer));

  /** The pages that are held come again, so that withdrawn requests leave. */
  async function refreshInvitations() {
    const held = Object.keys(getState().connections.connectionInvitations);
    const came = new Set<string>();
    for (;;) {
      const before = came.size;
      const result = await dispatch(getMeConnectionsRequested("received", before));
      if (!isSuccess(result)) return result;
      for (const { id } of result.response.data ?? []) came.add(String(id));
      // The first pages can hold little but ignored ones.
      const wanted = Math.min(getState().connections.connectionInvitationCount, ENOUGH);
      const isShort = networkRows[type](getState()).length < wanted;
      if (came.size > before && (came.size < held.length || isShort)) continue;
      const gone = held.filter((id) => !came.has(id));
      if (gone.length > 0) dispatch(forgetInvitations(gone));
      return result;
    }
  }

  const pages = usePages({
    refresh: () => (type === "CONNECTION_INVITATION" ? refreshInvitations() : find(0)),
    find,
    standing: () => ({
      count: networkRows[type](getState()).length,
      ...progress[type](getState().connections),
    }),
  });
  return { rows, ...pages };
}
