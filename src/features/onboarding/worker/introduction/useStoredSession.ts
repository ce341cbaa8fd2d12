import { useEffect, useState } from "react";
import { useScreen } from "#/navigation/useScreen";
import { isSuccess } from "#/state/api/call";
import { ANSWER_MAY_TAKE_MS, atMost } from "#/state/atMost";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { useWayOn } from "../useWayOn";

/**
 * Goes on with the session that this phone still holds: a sign-up that was left, or an impersonation
 * that has just begun. Returns whether that is still to be seen.
 */
export function useStoredSession() {
  const dispatch = useAppDispatch();
  const { isOnTop, params } = useScreen("Tutorial");
  const findWayOn = useWayOn("Tutorial");
  const [isRestoring, setIsRestoring] = useState(params.hasToken ?? false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the app opens or has signed out.
  useEffect(() => {
    if (!isRestoring) return;
    async function restore() {
      const result = await dispatch(WorkerActions.getMe());
      const user = isSuccess(result) && result.response.entities.user?.[result.response.result];
      if (!user || !isOnTop()) return;
      const goOn = await findWayOn(user);
      if (isOnTop()) goOn();
    }
    atMost(ANSWER_MAY_TAKE_MS, restore()).then(() => setIsRestoring(false));
  }, []);

  return isRestoring;
}
