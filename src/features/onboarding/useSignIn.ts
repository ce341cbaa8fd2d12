import { useStore } from "react-redux";
import { isProApp } from "#/platform/client";
import { type ApiResult, errorAction, isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import type { BusinessAppState } from "#/state/business/reducer";
import { useAppDispatch } from "#/state/hooks";
import { signOut } from "#/state/signOut";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";

/**
 * Signs in by e-mail, in either app. First it removes what an earlier session left on this device,
 * which may be somebody else's.
 */
export function useSignIn() {
  const dispatch = useAppDispatch();
  const store = useStore<WorkerAppState | BusinessAppState>();

  return async (email: string, password: string): Promise<ApiResult> => {
    await dispatch(signOut());
    const result = isProApp
      ? await dispatch(WorkerActions.login(email, password))
      : await dispatch(BusinessActions.login(email, password));
    const { isLoggedIn, loginError } = store.getState().me;
    // The server accepted them, but they have no account in this app.
    const isRefused = isSuccess(result) && !isLoggedIn;
    if (!isRefused) return result;
    return { type: errorAction("LOGIN"), errorCode: -1, error: loginError ?? "" };
  };
}
