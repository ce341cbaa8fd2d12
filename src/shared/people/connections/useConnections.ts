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
export function useConnections(userId: number, kind: "mutual" | "other") {
  const dispatch = useAppDispatch();
  const { getState } = useStore<State>();
  const read = ({ connections }: State) => connections[`${kind}UserConnections`][userId] ?? nobody;

  // They stand by name, so whoever comes with a further page may land above the reader.
  const find = (offset: number) => {
    const options = { isMutual: kind === "mutual", offset, limit: MOST };
    return dispatch(ConnectionsActions.getUserConnections(userId, options));
  };

  const { refresh, ...pages } = usePages({
    refresh: () => find(0),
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
