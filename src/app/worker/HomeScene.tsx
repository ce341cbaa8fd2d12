import { type PropsWithChildren, useEffect } from "react";
import { storage } from "#/platform/storage";
import { WorkerActions } from "#/state/worker/actions";
import { useTokenCheck } from "../useTokenCheck";

/** Stays mounted around the tabs for as long as a worker is signed in. */
export function HomeScene({ children }: PropsWithChildren) {
  useEffect(() => {
    // The next start restores only the session of a worker who got this far.
    storage.set("approved", "true");
  }, []);
  useTokenCheck(WorkerActions.getMe);
  return children;
}
