import { useStore } from "react-redux";
import type { Member } from "#/domain/records/network";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import type { ConnectionsState } from "#/state/social/connections/state";
import { useLoad } from "#/ui/hooks/useLoad";
import { usePages } from "#/ui/hooks/usePages";

type State = { connections: ConnectionsState };

const nobody: Member[] = [];

/** No page has more rows. */
export const MOST = 100;

/** The connections of a member that the user shares, or the other ones. On one's own list all are "other". */
export function useConnections(userId: number, kind: "mutual" | "other", firstPage?: number) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<State>();
  const read = ({ connections }: State) => connections[`${kind}UserConnections`][userId] ?? nobody;

  const find = (offset: number, limit?: number) => {
    const isMutual = kind === "mutual";
    return dispatch(ConnectionsActions.getUserConnections(userId, { isMutual, offset, limit }));
  };

  const { refresh, ...pages } = usePages({
    // As many as are shown already, if a page can. Some may be gone, and others have come.
    refresh() {
      const shown = Math.max(read(getState()).length, firstPage ?? 0);
      return find(0, Math.min(shown, MOST) || undefined);
    },
    find,
    standing() {
      const { length } = read(getState());
      const { [userId]: isComplete = false } =
        getState().connections[`${kind}UserConnectionsLimitReached`];
      return { count: length, offset: length, isComplete };
    },
  });
  return {
    members: useSharedState(read),
    /** Also right after an answer, before the screen is drawn again. */
    count: () => read(getState()).length,
    ...useLoad(refresh, userId),
    ...pages,
  };
}
