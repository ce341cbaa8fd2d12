import { useEffect, useRef } from "react";
import { useSharedState } from "#/state/hooks";

type Callbacks = { onSignedIn: () => void; onRefused: (error: string) => void };

/** The sign-up goes on by itself, and the login screen may lie beneath it. */
const signsInHere = ["Login", "ResetPassword"];

/**
 * For the login screens of both apps: calls back when a sign-in has ended, also when a screen above
 * started it, as after a password reset. How things stand when the screen opens doesn't count.
 */
export function useSignInOutcome(callbacks: Callbacks) {
  const isLoggedIn = useSharedState(({ me }) => me.isLoggedIn);
  const loginError = useSharedState(({ me }) => me.loginError);
  const isAsked = useSharedState(({ router }) => signsInHere.includes(router.routeName));
  const latest = useRef({ ...callbacks, isAsked });
  latest.current = { ...callbacks, isAsked };
  const isOpening = useRef(true);

  useEffect(() => {
    const { onSignedIn, onRefused, isAsked } = latest.current;
    if (isOpening.current) isOpening.current = false;
    else if (isAsked && isLoggedIn) onSignedIn();
    else if (isAsked && loginError) onRefused(loginError);
  }, [isLoggedIn, loginError]);
}
