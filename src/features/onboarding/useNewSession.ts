import { useStore } from "react-redux";
import type { ApiResult } from "#/state/api/call";
import type { BusinessAppState } from "#/state/business/reducer";
import { useAppDispatch } from "#/state/hooks";
import { getAuthToken, removeImpersonationDetails } from "#/state/session";
import { signOut } from "#/state/signOut";
import type { WorkerAppState } from "#/state/worker/reducer";

/**
 * Runs a sign-in. A session that is left over on this phone ends first: it may be somebody else's,
 * and their data must not get into the next account.
 */
export function useNewSession() {
  const dispatch = useAppDispatch();
  const store = useStore<WorkerAppState | BusinessAppState>();

  return async <Result extends ApiResult>(signIn: () => Promise<Result>): Promise<Result> => {
    const isLeftOver = store.getState().me.isLoggedIn || (await getAuthToken()) !== null;
    if (isLeftOver) await dispatch(signOut());
    const result = await signIn();
    await removeImpersonationDetails();
    return result;
  };
}
