/*
 * Tracks how the user stands to one member and carries out what changes it. The status lives in
 * the shared state under the member's id, while a refused chat is remembered locally. A change
 * reports its event, runs the thunk of its step and then reads the status and the chat permission
 * again. Accepting and withdrawing first look up the number of the request, then give `perform`
 * the call, a check against the status and a success built in advance.
 */
import { useState } from "react";
import { connectionsAnalytics } from "#/analytics/connectionsAnalytics";
import type { ConnectionStatus } from "#/domain/records/network";
import { showError } from "#/shared/people/showError";
import { type ApiResult, isAnswer, isSuccess, nothingToAsk } from "#/state/api/call";
import { whether } from "#/state/carryOut";
import type { Thunk } from "#/state/dispatch";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { connect } from "#/state/social/connections/connect";
import { perform } from "#/state/social/connections/perform";
import { useAct } from "#/ui/hooks/useAct";
import { findRequest } from "./findRequest";

const {
  acceptConnectionRequest,
  checkChatInitiationPermission,
  getConnectionStatus,
  getMyConnections,
  removeMyConnection,
  withdrawConnectionRequest,
} = ConnectionsActions;

/** What the user can do next about a member whom they aren't connected with. */
export type Step = "accept" | "withdraw" | "connect";

/**
 * The order decides: with both a received and a sent request the answer is "accept", with just a
 * sent one "withdraw", with neither "connect".
 */
export function nextStep(status: ConnectionStatus): Step | null {
  if (status.isConnected) return null;
  // Both may have asked.
  if (status.hasInvitationReceived) return "accept";
  return status.hasInvitationSent ? "withdraw" : "connect";
}

const respond =
  (
    type: "received" | "sent",
    userId: number,
    answer: typeof acceptConnectionRequest | typeof withdrawConnectionRequest,
    hasHappened: (status: ConnectionStatus) => boolean,
  ): Thunk<Promise<ApiResult>> =>
  async (dispatch) => {
    const requestId = await dispatch(findRequest(type, userId));
    // The other one was faster. The status that is read next tells.
    if (requestId === null) return nothingToAsk;
    // What is neither null nor a number is itself a result of the lookup, so it goes back
    // unchanged and no answer is sent.
    if (typeof requestId !== "number") return requestId;
    const done = answer.success({ response: {}, payload: { requestId } });
    const lookup = whether(getConnectionStatus(userId), hasHappened);
    return dispatch(perform(answer(requestId), lookup, done));
  };

const steps: Record<Step, (userId: number) => Thunk<Promise<ApiResult>>> = {
  accept: (userId) =>
    respond("received", userId, acceptConnectionRequest, ({ isConnected }) => isConnected),
  // A vanished request isn't proof enough. With `hasInvitationSent` false and `isConnected` true
  // the check says no, since the other one may have accepted it.
  withdraw: (userId) =>
    respond(
      "sent",
      userId,
      withdrawConnectionRequest,
      ({ hasInvitationSent, isConnected }) => !hasInvitationSent && !isConnected,
    ),
  connect,
};

/**
 * How the user stands to another member, and what changes it.
 *
 * @param onConnect reports a request to connect.
 */
export function useConnection(userId: number, onConnect: (isFromChat: boolean) => void) {
  const dispatch = useAppDispatch();
  const status = useSharedState(({ connections }) => connections.connectionStatus[userId]);
  /** Without an answer the chat itself tells whom the user can't write to. */
  const [isChatRefused, setIsChatRefused] = useState(false);
  const { connectionAccepted, connectionRequestWithdraw, connectionRemoved } =
    connectionsAnalytics.analyticsTrack;
  const reports = {
    accept: (isFromChat: boolean) => connectionAccepted(userId, isFromChat),
    withdraw: (isFromChat: boolean) => connectionRequestWithdraw(userId, isFromChat),
    connect: onConnect,
  };

  const load = () => dispatch(getConnectionStatus(userId));

  async function checkChat() {
    const result = await dispatch(checkChatInitiationPermission(userId));
    // A result that is no answer leaves the last value standing. An answer sets it either way, so
    // a later permission lifts an earlier refusal.
    if (isAnswer(result)) setIsChatRefused(!isSuccess(result));
    return result;
  }

  const change = useAct(
    async (step: Step, isFromChat: boolean) => {
      // Reported before the request goes out, so failed tries count too. `remove` reports
      // afterwards, with the outcome.
      reports[step](isFromChat);
      const result = await dispatch(steps[step](userId));
      // Runs after a failure as well, because a request that was already gone shows itself only in
      // the fresh status. Accepting adds a connection, hence the own list is read again too.
      await Promise.all([
        load(),
        checkChat(),
        step === "accept" ? dispatch(getMyConnections()) : null,
      ]);
      return result;
    },
    () => {},
    showError,
  );

  const remove = useAct(
    async () => {
      const isGone = whether(getConnectionStatus(userId), ({ isConnected }) => !isConnected);
      const done = removeMyConnection.success({ response: {}, payload: { userId } });
      const result = await dispatch(perform(removeMyConnection(userId), isGone, done));
      connectionRemoved(userId, isSuccess(result));
      if (isSuccess(result)) await Promise.all([load(), checkChat()]);
      return result;
    },
    () => {},
    showError,
  );

  return {
    userId,
    /** Unknown until it is loaded. */
    status,
    /** Connected people can always write to each other. */
    canMessage: !isChatRefused || status?.isConnected === true,
    load,
    checkChat,
    change,
    remove,
  };
}

export type Connection = ReturnType<typeof useConnection>;
