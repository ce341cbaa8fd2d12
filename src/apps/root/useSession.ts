import { useEffect, useRef } from "react";
import { navigate } from "#/navigation/navigation";
import { onAppState } from "#/platform/device/appState";
import { useSignOut } from "#/shared/session/useSignOut";
import { type ApiAction, isSessionOver } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { getAuthToken, getUnfinishedSignUp, onTokenRefused } from "#/state/session";
import { checkSession } from "#/state/signOut";
import { strings } from "#/strings/tableA";
import { openNext } from "#/ui/dialogs/dialogs";

/**
 * Signs out once the server has ended the session: otherwise every action would fail. It asks at each
 * return to the app and after a refused request, for as long as there is a token.
 *
 * @param ask is any request that needs the session. What it brings is then fresh at each return.
 */
export function useSession(isWatched = true, ask: () => ApiAction = checkSession) {
  const dispatch = useAppDispatch();
  const signOut = useSignOut("homeScene");
  const leaveSignUp = useSignOut();

  async function check() {
    if (!isWatched || (await getAuthToken()) === null) return;
    if (!isSessionOver(await dispatch(ask()))) return;
    if ((await getUnfinishedSignUp()) === null) return signOut();
    await leaveSignUp();
    // Whoever signs in again is led back to their page.
    navigate("Login", {});
    openNext({
      title: strings.please_sign_in_again,
      subTitle: strings.your_session_has_ended,
      negativeText: strings.ok,
    });
  }

  const latest = useRef(check);
  latest.current = check;
  useEffect(() => {
    let isChecking = false;
    async function checkOnce() {
      // Where one request is refused, others are too, and so is this question itself.
      if (isChecking) return;
      isChecking = true;
      await latest.current().finally(() => {
        isChecking = false;
      });
    }
    const stopDoubting = onTokenRefused(checkOnce);
    const stopListening = onAppState((state) => {
      if (state === "active") checkOnce();
    });
    return () => {
      stopDoubting();
      stopListening();
    };
  }, []);
}
