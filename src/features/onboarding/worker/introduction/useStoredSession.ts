import { useEffect, useState } from "react";
import { useScreen } from "#/navigation/useScreen";
import { isSuccess } from "#/state/api/call";
import { atMost } from "#/state/atMost";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { useGoOn } from "../useGoOn";

const ANSWER_MAY_TAKE_MS = 4_000;

/**
 * Goes on with the session that this phone still holds: a sign-up that was left, or an impersonation
 * that has just begun. Returns whether that is still to be seen.
 */
export function useStoredSession() {
  const dispatch = useAppDispatch();
  const { isOnTop, params } = useScreen("Tutorial");
  const goOn = useGoOn("Tutorial");
  const [isRestoring, setIsRestoring] = useState(params.hasToken ?? false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the app opens or has signed out.
  useEffect(() => {
    if (!isRestoring) return;
    async function restore() {
      const result = await dispatch(WorkerActions.getMe());
      const user = isSuccess(result) && result.response.entities.user?.[result.response.result];
      if (user && isOnTop()) await goOn(user);
    }
    atMost(ANSWER_MAY_TAKE_MS, restore()).then(() => setIsRestoring(false));
  }, []);

  return isRestoring;
}
