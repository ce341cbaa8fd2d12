import { useEffect, useRef } from "react";
import { useSharedState } from "#/state/hooks";

type Callbacks = { onSignedIn: () => void; onRefused: (error: string) => void };

/**
 * For the login screens of both apps: calls back when a sign-in has ended, also when a screen above
 * started it, as after a password reset. How things stand when the screen opens doesn't count.
 */
export function useSignInOutcome(callbacks: Callbacks) {
  const isLoggedIn = useSharedState(({ me }) => me.isLoggedIn);
  const loginError = useSharedState(({ me }) => me.loginError);
  const latest = useRef(callbacks);
  latest.current = callbacks;
  const isOpening = useRef(true);

  useEffect(() => {
    if (isOpening.current) isOpening.current = false;
    else if (isLoggedIn) latest.current.onSignedIn();
    else if (loginError) latest.current.onRefused(loginError);
  }, [isLoggedIn, loginError]);
}
