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

/** Both in order of their ids, as the tables have them. */
export const networkRows = {
  CONNECTION_INVITATION: createSelector(
    [({ connections }: State) => connections.connectionInvitations],
    (invitations) =>
      Object.values(invitations).flatMap(
        ({ id, fromUserId, fromUser: user, ignoredAt, sharedConnectionCount }): NetworkRow[] =>
          id && fromUserId && user && !ignoredAt ? [{ id, user, sharedConnectionCount }] : [],
      ),
  ),
  CONNECTION_SUGGESTION: createSelector(
    [({ connections }: State) => connections.connectionSuggestions],
    (suggestions) =>
      Object.values(suggestions).flatMap(({ userId: id, user, ...why }): NetworkRow[] =>
        user ? [{ id, user, ...why }] : [],
      ),
  ),
} satisfies Record<ConnectionType, (state: State) => NetworkRow[]>;
