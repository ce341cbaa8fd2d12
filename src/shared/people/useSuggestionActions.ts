import { useRef, useState } from "react";
import { isSuccess } from "#/state/api/call";
import { carryOut } from "#/state/carryOut";
import { useAppDispatch } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { tellFailure } from "#/ui/dialogs/notify";
import { isInvited } from "./isInvited";

const { createConnectionRequest, ignoreConnectionSuggestion } = ConnectionsActions;

type Busy = Readonly<Record<number, "accept" | "ignore">>;

type Settings = {
  /** The id of the request is absent when its answer got lost. */
  onConnected?: (userId: number, requestId?: number) => void;
  onIgnored?: (userId: number) => void;
};

/** What the user can do with the people that a list suggests. Several requests can run at once. */
export function useSuggestionActions({ onConnected, onIgnored }: Settings = {}) {
  const dispatch = useAppDispatch();
  const [busy, setBusy] = useState<Busy>({});
  // A second press can come before the row is drawn again.
  const latest = useRef(busy);

  const show = (next: Busy) => {
    latest.current = next;
    setBusy(next);
  };

  async function run(userId: number, what: Busy[number], act: () => Promise<void>) {
    if (latest.current[userId]) return;
    show({ ...latest.current, [userId]: what });
    await act().finally(() => {
      const { [userId]: _done, ...others } = latest.current;
      show(others);
    });
  }

  return {
    busy,
    connect: (userId: number) =>
      run(userId, "accept", async () => {
        const request = createConnectionRequest(userId);
        const result = await dispatch(carryOut(request, isInvited(userId)));
        if (!isSuccess(result)) return tellFailure(result);
        // The lists learn of it also when its answer got lost.
        if (!result.response) {
          dispatch(createConnectionRequest.success({ response: {}, payload: { userId } }));
        }
        onConnected?.(userId, result.response?.id);
      }),
    ignore: (userId: number) =>
      run(userId, "ignore", async () => {
        const result = await dispatch(ignoreConnectionSuggestion(userId));
        if (isSuccess(result)) onIgnored?.(userId);
        else tellFailure(result);
      }),
  };
}
