import { useEffect, useRef, useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { useSharedState } from "#/state/hooks";
import { startNewSession } from "#/state/session";
import { strings } from "#/strings/tableB";
import { notifyFailure } from "#/ui/dialogs/notify";
import { useAct } from "#/ui/hooks/useAct";
import { useSignIn } from "./useSignIn";

type Callbacks = {
  onSignedIn: () => void | Promise<void>;
  onRefused: (error: string) => void;
};

/** The sign-up goes on by itself, and the login screen may lie beneath it. */
const signsInHere = ["Login", "ResetPassword"];

/**
 * For the login screens of both apps. It calls back when a sign-in has ended, also one that a screen
 * above started, as after a password reset. How things stand when the screen opens doesn't count.
 */
export function useLogin(callbacks: Callbacks) {
  const isLoggedIn = useSharedState(({ me }) => me.isLoggedIn);
  const loginError = useSharedState(({ me }) => me.loginError);
  const isAsked = useSharedState(({ router }) => signsInHere.includes(router.routeName));
  const latest = useRef({ ...callbacks, isAsked });
  latest.current = { ...callbacks, isAsked };
  const isOpening = useRef(true);
  const [isLeaving, setIsLeaving] = useState(false);

  useEffect(() => {
    async function tell() {
      const { onSignedIn, onRefused, isAsked } = latest.current;
      if (!isAsked) return;
      setIsLeaving(true);
      if (isLoggedIn) await onSignedIn();
      else if (loginError) {
        KelvoAnalytics.track("signInError", { error: loginError });
        // Without a connection the message itself asks to try again.
        const isOffline = loginError === strings.no_connection_to_kelvo;
        (isOffline ? notifyFailure : onRefused)(loginError);
      }
      setIsLeaving(false);
    }
    if (isOpening.current) isOpening.current = false;
    else tell();
  }, [isLoggedIn, loginError]);

  const ignore = () => {};
  const { isBusy, run } = useAct(useSignIn(), ignore, ignore);

  // Whoever turns back before the answer isn't signed in without seeing it.
  const isWaiting = useRef(false);
  isWaiting.current = isBusy && !isLoggedIn;
  useEffect(
    () => () => {
      if (isWaiting.current) startNewSession();
    },
    [],
  );
  return { isBusy: isBusy || isLeaving, signIn: run };
}
