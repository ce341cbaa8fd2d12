import { useEffect, useState } from "react";
import { useAppDispatch } from "#/state/hooks";
import { ImpersonationActions } from "#/state/impersonation";
import { getImpersonationDetails } from "#/state/session";

/** Resumes a session in which a staff member acts as a user. Returns whether that is known yet. */
export function useStoredImpersonation(): boolean {
  const dispatch = useAppDispatch();
  const [isKnown, setIsKnown] = useState(false);
  useEffect(() => {
    getImpersonationDetails().then((details) => {
      if (details) dispatch(ImpersonationActions.setImpersonation(details));
      setIsKnown(true);
    });
  }, [dispatch]);
  return isKnown;
}
