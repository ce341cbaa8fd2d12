import { useEffect } from "react";
import { useAppDispatch } from "#/state/hooks";
import { ImpersonationActions } from "#/state/impersonation";
import { getImpersonationDetails } from "#/state/session";

/** Resumes a session in which a staff member acts as a user. */
export function useStoredImpersonation() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    getImpersonationDetails().then((details) => {
      if (details) dispatch(ImpersonationActions.setImpersonation(details));
    });
  }, [dispatch]);
}
