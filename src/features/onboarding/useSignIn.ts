/*
 * Logs in through the worker's or the business's action, then checks the store, as a login that
 * the server accepts may still leave nobody logged in. Such a result is turned into a failed one;
 * others pass unchanged.
 */
import { useStore } from "react-redux";
import { isProApp } from "#/platform/build/client";
import { type ApiResult, errorAction, isSuccess, refusal } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import type { BusinessAppState } from "#/state/business/reducer";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";
import { useNewSession } from "./useNewSession";

/** Signs in by email, in either app. */
export function useSignIn() {
  const dispatch = useAppDispatch();
  const store = useStore<WorkerAppState | BusinessAppState>();
  const inNewSession = useNewSession();

  return async (email: string, password: string): Promise<ApiResult> => {
    const result = await inNewSession<ApiResult>(() =>
      isProApp
        ? dispatch(WorkerActions.login(email, password))
        : dispatch(BusinessActions.login(email, password)),
    );
    // Read from the store after the wait, since a value selected at render would predate the
    // login.
    const { isLoggedIn, loginError } = store.getState().me;
    // The server accepted them, but they have no account in this app.
    const isRefused = isSuccess(result) && !isLoggedIn;
    if (!isRefused) return result;
    return { ...refusal(loginError ?? ""), type: errorAction("LOGIN") };
  };
}
