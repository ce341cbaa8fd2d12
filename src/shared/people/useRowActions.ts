import type { Action } from "@reduxjs/toolkit";
import { useRef, useState } from "react";
import type { ConnectionType } from "#/domain/constants/connections";
import type { ConnectionInvitation } from "#/domain/records/network";
import { type ApiAction, isSuccess } from "#/state/api/call";
import { carryOut, type Lookup, whether } from "#/state/carryOut";
import { useAppDispatch } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import type { NetworkRow } from "#/state/social/connections/rows";
import { isInvited } from "./isInvited";
import { showError } from "./showError";

const {
  acceptConnectionRequest,
  createConnectionRequest,
  getConnectionStatus,
  ignoreConnectionRequest,
  ignoreConnectionSuggestion,
} = ConnectionsActions;

type Answer = "accept" | "ignore";

type Deed = {
  request: ApiAction<unknown>;
  hasHappened: Lookup;
  /** What the lists hear if the request's own answer got lost. */
  done: Action;
};

const deeds: Record<ConnectionType, Record<Answer, (row: NetworkRow) => Deed>> = {
  CONNECTION_INVITATION: {
    accept: ({ id: requestId, user }) => ({
      request: acceptConnectionRequest(requestId),
      hasHappened: whether(getConnectionStatus(user.id), ({ isConnected }) => isConnected),
      done: acceptConnectionRequest.success({ response: {}, payload: { requestId } }),
    }),
    ignore: ({ id: requestId, user }) => ({
      request: ignoreConnectionRequest(requestId),
      hasHappened: whether(
        getConnectionStatus(user.id),
        ({ hasInvitationReceived }) => !hasInvitationReceived,
      ),
      done: ignoreConnectionRequest.success({ response: {}, payload: { requestId } }),
    }),
  },
  CONNECTION_SUGGESTION: {
    accept: ({ id: userId }) => ({
      request: createConnectionRequest(userId),
      hasHappened: isInvited(userId),
      done: createConnectionRequest.success({ response: {}, payload: { userId } }),
    }),
    ignore: ({ id: userId }) => ({
      request: ignoreConnectionSuggestion(userId),
      // Nothing tells. A second time does no harm.
      hasHappened: whether(ignoreConnectionSuggestion(userId), () => true),
      done: ignoreConnectionSuggestion.success({ response: {}, payload: { userId } }),
    }),
  },
};

type Settings = {
  /** A request to connect was sent, whatever became of it. */
  onSent?: (row: NetworkRow) => void;
  /** The id of a new request is absent when its answer got lost. */
  onAccepted?: (row: NetworkRow, requestId?: number) => void;
  onIgnored?: (row: NetworkRow) => void;
  /** Each answer changes the lists. After a refusal too, since somebody may have withdrawn. */
  refresh: () => void;
};

/** How the user answers the people in a list of the network. Several requests can run at once. */
export function useRowActions(
  type: ConnectionType,
  { onSent, onAccepted, onIgnored, refresh }: Settings,
) {
  const dispatch = useAppDispatch();
  const [busy, setBusy] = useState<Readonly<Record<number, Answer>>>({});
  // A second press can come before the row is drawn again.
  const latest = useRef(busy);

  const show = (next: typeof busy) => {
    latest.current = next;
    setBusy(next);
  };

  const respond = (answer: Answer) => async (row: NetworkRow) => {
    if (latest.current[row.id]) return;
    show({ ...latest.current, [row.id]: answer });
    const { request, hasHappened, done } = deeds[type][answer](row);
    const result = await dispatch(carryOut(request, hasHappened));
    const { [row.id]: _done, ...others } = latest.current;
    show(others);

    if ("isOutlived" in result && result.isOutlived) return;
    if (answer === "accept") onSent?.(row);
    if (isSuccess(result)) {
      if (!result.response) dispatch(done);
      const { id } = (result.response ?? {}) as Partial<ConnectionInvitation>;
      if (answer === "accept") onAccepted?.(row, id);
      else onIgnored?.(row);
    } else {
      showError(result.error);
    }
    refresh();
  };

  return { busy, accept: respond("accept"), ignore: respond("ignore") };
}

export type RowActions = ReturnType<typeof useRowActions>;
