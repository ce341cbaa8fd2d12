import { useStore } from "react-redux";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import type { ApiResult } from "#/state/api/call";
import type { BusinessAppState } from "#/state/business/reducer";
import { useAppDispatch } from "#/state/hooks";
import { getAuthToken, isImpersonation, removeImpersonationDetails } from "#/state/session";
import { getSignedInUser } from "#/state/signedInUser";
import { signOut } from "#/state/signOut";
import { UtilActions } from "#/state/util";
import type { WorkerAppState } from "#/state/worker/reducer";

/**
 * Returns a function that ends the session which is left over on this phone, if there is one. Otherwise
 * the next person would go on with this account.
 */
export function useEndSession() {
  const dispatch = useAppDispatch();
  const store = useStore<WorkerAppState | BusinessAppState>();
  return async () => {
    const { me, impersonation, util } = store.getState();
    const isLeftOver =
      me.isLoggedIn ||
      isImpersonation(impersonation) ||
      (await getAuthToken()) !== null ||
      // The app may have been closed in the middle of a sign-out.
      (await getSignedInUser()) !== null;
    if (!isLeftOver) return;
    KelvoAnalytics.reset();
    await dispatch(signOut());
    // The invitation is for whoever comes now.
    dispatch(UtilActions.setReferredByCode(util.passedReferredByCode));
  };
}

/** Returns a function that runs a sign-in. It starts with a clean phone. */
export function useNewSession() {
  const endSession = useEndSession();
  return async <Result extends ApiResult>(signIn: () => Promise<Result>): Promise<Result> => {
    await endSession();
    const result = await signIn();
    await removeImpersonationDetails();
    return result;
  };
}
