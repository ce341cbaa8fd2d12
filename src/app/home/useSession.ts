import { useCallback, useEffect, useRef } from "react";
import { onAppState } from "#/platform/device/appState";
import { useSignOut } from "#/shared/session/useSignOut";
import { type ApiResult, isSessionOver, isSuccess } from "#/state/api/call";
import { onTokenRefused } from "#/state/session";

/**
 * Asks when the home opens, at each return to the app and after a refused request whether the session
 * still stands. If the server has ended it, the user is signed out: otherwise every action would fail.
 */
export function useSession(getMe: () => Promise<ApiResult>, onFirst?: () => void) {
  const signOut = useSignOut("homeScene");
  const latest = useRef({ getMe, signOut, onFirst });
  latest.current = { getMe, signOut, onFirst };

  const isChecking = useRef(false);

  const check = useCallback(async () => {
    // Where one request is refused, others are too, and so is this question itself.
    if (isChecking.current) return false;
    isChecking.current = true;
    const result = await latest.current.getMe();
    isChecking.current = false;
    if (isSessionOver(result)) latest.current.signOut();
    return isSuccess(result);
  }, []);

  useEffect(() => {
    check().then((isStanding) => {
      if (isStanding) latest.current.onFirst?.();
    });
    const stopDoubting = onTokenRefused(check);
    const stopListening = onAppState((state) => {
      if (state === "active") check();
    });
    return () => {
      stopDoubting();
      stopListening();
    };
  }, [check]);
}
