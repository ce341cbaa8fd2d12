import { useEffect, useState } from "react";
import type { Member } from "#/domain/records/network";
import type { Shift } from "#/domain/records/shift";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { usersOf } from "#/state/social/connections/people";
import { WorkerActions } from "#/state/worker/actions";
import { useIsOpen } from "#/ui/hooks/useIsOpen";

export type GigConnections = { previouslyWorked: Member[]; overlapping: Member[] };

/** What only the details of a gig show: the business's instructions, and whom the worker will meet. */
export function useGigFacts(gig: Shift) {
  const dispatch = useAppDispatch();
  const isOpen = useIsOpen();
  const hasConnections = useWorkerState(
    ({ me }) => me.experiments.Connections?.connectionsEnabled === true,
  );
  const [memo, setMemo] = useState("");
  const [connections, setConnections] = useState<GigConnections>({
    previouslyWorked: [],
    overlapping: [],
  });

  useEffect(() => {
    dispatch(WorkerActions.getShiftMemo(gig.id)).then((result) => {
      if (isOpen.current && isSuccess(result)) setMemo(result.response.memo ?? "");
    });
  }, [dispatch, isOpen, gig.id]);

  useEffect(() => {
    if (!hasConnections) return;
    const find = async (type: "overlapping" | "previouslyWorked") => {
      const result = await dispatch(ConnectionsActions.getShiftConnections(gig.id, type));
      return isSuccess(result) ? usersOf(result.response) : [];
    };
    Promise.all([find("previouslyWorked"), find("overlapping")]).then(
      ([previouslyWorked, overlapping]) => {
        if (isOpen.current) setConnections({ previouslyWorked, overlapping });
      },
    );
  }, [dispatch, isOpen, gig.id, hasConnections]);

  return { memo, connections, hasConnections };
}
