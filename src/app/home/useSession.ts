import { useCallback, useEffect, useRef } from "react";
import { onAppState } from "#/platform/device/appState";
import { useSignOut } from "#/shared/session/useSignOut";
import { type ApiResult, isSignedOut, isSuccess } from "#/state/api/call";

/**
 * Asks when the home opens, and at each return to the app, whether the session still stands. If the
 * server has ended it, the user is signed out: otherwise every action would fail.
 */
export function useSession(getMe: () => Promise<ApiResult>, onFirst?: () => void) {
  const signOut = useSignOut("homeScene");
  const latest = useRef({ getMe, signOut, onFirst });
  latest.current = { getMe, signOut, onFirst };

  const check = useCallback(async () => {
    const result = await latest.current.getMe();
    if (isSignedOut(result)) latest.current.signOut();
    return isSuccess(result);
  }, []);

  useEffect(() => {
    check().then((isStanding) => {
      if (isStanding) latest.current.onFirst?.();
    });
    return onAppState((state) => {
      if (state === "active") check();
    });
  }, [check]);
}
