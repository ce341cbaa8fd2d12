import { useRef, useState } from "react";
import type { ConnectionType } from "#/domain/constants/connections";
import type { ConnectionInvitation } from "#/domain/records/network";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { whether } from "#/state/carryOut";
import type { Thunk } from "#/state/dispatch";
import { useAppDispatch } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { connect } from "#/state/social/connections/connect";
import { perform } from "#/state/social/connections/perform";
import type { NetworkRow } from "#/state/social/connections/rows";
import { isSecondTap, waitForFingers } from "#/ui/buttons/isSecondTap";
import { showError } from "./showError";

const {
  acceptConnectionRequest,
  getConnectionStatus,
  ignoreConnectionRequest,
  ignoreConnectionSuggestion,
} = ConnectionsActions;

type Answer = "accept" | "ignore";

type Deed = (row: NetworkRow) => Thunk<Promise<ApiResult>>;

const deeds: Record<ConnectionType, Record<Answer, Deed>> = {
  CONNECTION_INVITATION: {
    accept: ({ id: requestId, user }) =>
      perform(
        acceptConnectionRequest(requestId),
        whether(getConnectionStatus(user.id), ({ isConnected }) => isConnected),
        acceptConnectionRequest.success({ response: {}, payload: { requestId } }),
      ),
    ignore: ({ id: requestId, user }) =>
      perform(
        ignoreConnectionRequest(requestId),
        whether(getConnectionStatus(user.id), (status) => !status.hasInvitationReceived),
        ignoreConnectionRequest.success({ response: {}, payload: { requestId } }),
      ),
  },
  CONNECTION_SUGGESTION: {
    accept: ({ id: userId }) => connect(userId),
    ignore: ({ id: userId }) =>
      perform(
        ignoreConnectionSuggestion(userId),
        // Nothing tells. A second time does no harm.
        whether(ignoreConnectionSuggestion(userId), () => true),
        ignoreConnectionSuggestion.success({ response: {}, payload: { userId } }),
      ),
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
    if (latest.current[row.id] || isSecondTap()) return;
    show({ ...latest.current, [row.id]: answer });
    const result = await dispatch(deeds[type][answer](row));
    waitForFingers();
    const { [row.id]: _done, ...others } = latest.current;
    show(others);

    if ("isOutlived" in result && result.isOutlived) return;
    if (answer === "accept") onSent?.(row);
    if (isSuccess(result)) {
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
