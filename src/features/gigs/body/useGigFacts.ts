/*
 * Loads the memo of a gig and, when the worker has the connections experiment, two lists of
 * people, and keeps them in local state. Until an answer succeeds, the memo is empty and so are
 * the lists.
 */
import { useState } from "react";
import type { Member } from "#/domain/records/network";
import type { Shift } from "#/domain/records/shift";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { usersOf } from "#/state/social/connections/people";
import { WorkerActions } from "#/state/worker/actions";
import { useAsk } from "#/ui/hooks/useAsk";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";

export type GigConnections = { previouslyWorked: Member[]; overlapping: Member[] };

/** What only the details of a gig show: the business's instructions, and whom the worker will meet. */
export function useGigFacts(gig: Shift) {
  const dispatch = useAppDispatch();
  const hasConnections = useWorkerState(
    ({ me }) => me.experiments.Connections?.connectionsEnabled === true,
  );
  const [memo, setMemo] = useState("");
  const [connections, setConnections] = useState<GigConnections>({
    previouslyWorked: [],
    overlapping: [],
  });

  useFreshRecord(async () => {
    const result = await dispatch(WorkerActions.getShiftMemo(gig.id));
    // A failed call leaves the memo as it was; a successful one without a memo sets it to empty
    // text. The result is handed on in both cases.
    if (isSuccess(result)) setMemo(result.response.memo ?? "");
    return result;
  }, gig.id);
  const find = (type: keyof GigConnections) => async () => {
    const result = await dispatch(ConnectionsActions.getShiftConnections(gig.id, type));
    if (isSuccess(result)) {
      const people = usersOf(result.response);
      // Both lists are asked for separately and may arrive in either order. Building on the known
      // state keeps one answer from wiping out the other.
      setConnections((known) => ({ ...known, [type]: people }));
    }
    return result;
  };
  const people = hasConnections ? [find("previouslyWorked"), find("overlapping")] : [];
  // The key names the experiment too, so it changes when that is switched on for the same gig, as
  // from "12 false" to "12 true".
  useAsk(people, `${gig.id} ${hasConnections}`);

  return { memo, connections, hasConnections };
}
