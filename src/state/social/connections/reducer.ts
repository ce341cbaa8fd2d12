/*
 * Turns the answers to connection requests into the next state of the user's network. Larger
 * changes are worked out by functions that take the state before the action and return just the
 * fields that differ, and `by` writes those fields into the Immer draft. The short cases write to
 * the draft themselves. Suggestions and requests depend on each other here: a request that was
 * created leaves the suggestions and joins the sent ones in one step.
 */
import { createReducer, original } from "@reduxjs/toolkit";
import { ConnectionsActions, forgetInvitations } from "./actions";
import {
  addBusinessConnections,
  holdConnections,
  holdFilteredConnections,
  holdUserConnections,
  removeConnection,
} from "./people";
import { accept, forget, holdRequests, ignore } from "./requests";
import { type ConnectionsState, noConnections } from "./state";
import { addSuggestions, removeSuggestions } from "./suggestions";

/**
 * Responds with a function that says what changes. What it leaves alone keeps its identity, so a
 * poll that brings nothing new redraws nothing.
 */
const by =
  <Action>(change: (state: ConnectionsState, action: Action) => Partial<ConnectionsState>) =>
  (draft: ConnectionsState, action: Action) => {
    // `original` hands over the plain state from before the action, so the change functions can
    // compare and spread real objects instead of draft proxies. A field that comes back with the
    // same reference counts as no change to Immer.
    Object.assign(draft, change(original(draft) as ConnectionsState, action));
  };

/** The professional network of the signed-in user. */
export const connections = createReducer(noConnections, (on) =>
  on
    .addCase(ConnectionsActions.getMyConnections.success, by(holdConnections))
    .addCase(ConnectionsActions.removeMyConnection.success, by(removeConnection))
    .addCase(ConnectionsActions.getUserConnections.success, by(holdUserConnections))
    .addCase(ConnectionsActions.getUserFilteredConnections.started, (state, { payload }) => {
      state.connectionsQuery = payload.q;
      // The count belonged to the previous query. Without an entry it reads as unknown, while the
      // filtered list itself stays in place.
      delete state.userFilteredConnectionsCount[payload.userId];
    })
    .addCase(ConnectionsActions.getUserFilteredConnections.success, by(holdFilteredConnections))
    .addCase(ConnectionsActions.getBusinessConnections.success, by(addBusinessConnections))
    .addCase(ConnectionsActions.getConnectionStatus.success, (state, { response, payload }) => {
      const { isConnected, hasInvitationSent, hasInvitationReceived } = response;
      const hasConnectionStatus = isConnected || hasInvitationSent || hasInvitationReceived;
      // Filed under the member that was asked about, which comes from the payload. An invitation
      // in either direction is enough: not connected, none sent but one received still gives a
      // true `hasConnectionStatus`.
      state.connectionStatus[payload.userId] = { ...response, hasConnectionStatus };
    })
    .addCase(
      ConnectionsActions.getShiftPotentialConnections.success,
      (state, { response, payload }) => {
        // A later answer for the same shift replaces the earlier page; nothing is merged.
        state.connectionShifts[payload.shiftId] = response;
      },
    )

    .addCase(ConnectionsActions.getMeConnectionsRequested.success, by(holdRequests))
    .addCase(forgetInvitations, by(forget))
    .addCase(ConnectionsActions.acceptConnectionRequest.success, by(accept))
    .addCase(ConnectionsActions.ignoreConnectionRequest.success, by(ignore))
    .addCase(ConnectionsActions.withdrawConnectionRequest.success, (state) => {
      state.connectionRequestsSent = {};
    })

    .addCase(ConnectionsActions.getMeConnectionsSuggested.success, by(addSuggestions))
    .addCase(
      ConnectionsActions.createConnectionRequest.success,
      by((state, { response, payload }) => ({
        ...removeSuggestions(state, [payload.userId]),
        ...(response.id && {
          connectionRequestsSent: { ...state.connectionRequestsSent, [response.id]: response },
        }),
      })),
    )
    .addCase(
      ConnectionsActions.ignoreConnectionSuggestion.success,
      by((state, { payload }) => removeSuggestions(state, [payload.userId])),
    ),
);
