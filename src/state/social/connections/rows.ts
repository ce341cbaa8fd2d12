import { createSelector } from "@reduxjs/toolkit";
import type { ConnectionType } from "#/domain/constants/connections";
import type { Member } from "#/domain/records/network";
import type { ConnectionsState } from "./state";

/** Somebody who wants to connect, or whom the user may know. */
export type NetworkRow = {
  /** Of the request, or of the suggested member. */
  id: number;
  user: Member;
  sharedConnectionCount?: number | null;
  /** Why they are suggested. */
  reason?: string | null;
  commonBusiness?: string | null;
};

type State = { connections: ConnectionsState };

/** Both in the order in which the servers give them: so further pages come below the reader. */
export const networkRows = {
  CONNECTION_INVITATION: createSelector(
    [
      ({ connections }: State) => connections.connectionInvitationsOrder,
      ({ connections }: State) => connections.connectionInvitations,
    ],
    (order, invitations) =>
      order.flatMap((id): NetworkRow[] => {
        const {
          fromUserId,
          fromUser: user,
          ignoredAt,
          sharedConnectionCount,
        } = invitations[id] ?? {};
        return fromUserId && user && !ignoredAt ? [{ id, user, sharedConnectionCount }] : [];
      }),
  ),
  CONNECTION_SUGGESTION: createSelector(
    [({ connections }: State) => connections.connectionSuggestionsSorted],
    (suggestions) =>
      suggestions.flatMap(({ userId: id, user, ...why }): NetworkRow[] =>
        user ? [{ id, user, ...why }] : [],
      ),
  ),
} satisfies Record<ConnectionType, (state: State) => NetworkRow[]>;
