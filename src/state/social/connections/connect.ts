import { whether } from "../../carryOut";
import { ConnectionsActions } from "./actions";
import { perform } from "./perform";

/** Asks a member to connect. It is done too if they were asked before, or are connected already. */
export const connect = (userId: number) =>
  perform(
    ConnectionsActions.createConnectionRequest(userId),
    whether(
      ConnectionsActions.getConnectionStatus(userId),
      ({ isConnected, hasInvitationSent }) => isConnected || hasInvitationSent,
    ),
    ConnectionsActions.createConnectionRequest.success({ response: {}, payload: { userId } }),
  );
