import { whether } from "#/state/carryOut";
import { ConnectionsActions } from "#/state/social/connections/actions";

/** Whether this member was asked to connect, or is connected already. */
export const isInvited = (userId: number) =>
  whether(
    ConnectionsActions.getConnectionStatus(userId),
    ({ isConnected, hasInvitationSent }) => isConnected || hasInvitationSent,
  );
