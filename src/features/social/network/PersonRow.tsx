/*
 * Binds one network row to the shared inbox row. The connection type decides whether it is drawn
 * as an invitation, and the callbacks hand the whole row back to the given actions.
 */
import type { ConnectionType } from "#/domain/constants/connections";
import { navigate } from "#/navigation/navigation";
import { ConnectionsInboxRow } from "#/shared/people/ConnectionsInboxRow";
import type { useNetworkList } from "#/shared/people/useNetworkList";
import type { RowActions } from "#/shared/people/useRowActions";
import type { NetworkRow } from "#/state/social/connections/rows";

/** The people of one kind, and how to answer them. */
export type NetworkPeople = Omit<ReturnType<typeof useNetworkList>, "refresh"> & RowActions;

type Props = {
  row: NetworkRow;
  type: ConnectionType;
  actions: RowActions;
  hasReason?: boolean;
};

/**
 * `busy` is looked up by `row.id`, but the profile opens by `row.user.id`. Keep the two apart: for
 * an invitation the reports send `row.id` as the id of the request.
 */
export const PersonRow = ({ row, type, actions, hasReason = true }: Props) => (
  <ConnectionsInboxRow
    user={row.user}
    isInvitation={type === "CONNECTION_INVITATION"}
    reason={hasReason ? row.reason : null}
    commonBusiness={row.commonBusiness}
    sharedConnectionCount={row.sharedConnectionCount}
    busy={actions.busy[row.id]}
    onAccept={() => actions.accept(row)}
    onIgnore={() => actions.ignore(row)}
    onPress={() => navigate("KelvoProfile", { userId: row.user.id })}
  />
);
