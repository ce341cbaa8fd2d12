import { createAction, createReducer } from "@reduxjs/toolkit";
import { clearCookies } from "#/platform/network/cookies";
import { type ApiResult, type Call, isSuccess, refusal } from "./api/call";
import { json, request } from "./api/request";
import type { Thunk } from "./dispatch";
import {
  type ImpersonationDetails,
  isImpersonation,
  setAuthToken,
  setImpersonationDetails,
} from "./session";
import { signOut } from "./signOut";

export const ImpersonationActions = {
  /** The password is only sent, never stored. */
  claimImpersonationToken: request(
    "CLAIM_IMPERSONATION_TOKEN",
    (
      token: string,
      password: string,
      onClaimed: (authToken: string) => void,
    ): Call<{ userId?: number; impersonatorId?: number }> => ({
      endpoint: "impersonation/token",
      method: "POST",
      body: { token },
      headers: { ...json, "X-Kelvo-Password": password },
      authenticate: false,
      saveAuthToken: onClaimed,
    }),
  ),
  setImpersonation: createAction(
    "SET_IMPERSONATION",
    (impersonationDetails: Partial<ImpersonationDetails> | null) => ({
      payload: { impersonationDetails },
    }),
  ),
};

/**
 * Signs a staff member in as the user for whom they were given a token. Whoever was signed in on this
 * phone is signed out first, but only once the servers can refuse nothing any more.
 */
export const impersonate =
  (token: string, password: string): Thunk<Promise<ApiResult>> =>
  async (dispatch) => {
    let authToken: string | undefined;
    const claim = ImpersonationActions.claimImpersonationToken(token, password, (claimed) => {
      authToken = claimed;
    });
    const result = await dispatch(claim);
    if (!isSuccess(result)) return result;
    // The answer brought the cookie of the user, and the session on this phone still goes on.
    await clearCookies();

    const { userId, impersonatorId: impersonatorUserId } = result.response;
    const details = { userId, impersonatorUserId };
    if (!authToken || !isImpersonation(details)) {
      return refusal("Something unexpected happened to claim the impersonation token.");
    }
    await dispatch(signOut());
    // Without them the next start would take the user's chats and notifications for those of this phone.
    if (!(await setImpersonationDetails(details))) {
      return refusal("This phone is full. Please make some room, and try again.");
    }
    await setAuthToken(authToken);
    dispatch(ImpersonationActions.setImpersonation(details));
    return result;
  };

export type ImpersonationState = ImpersonationDetails | { userId: null; impersonatorUserId: null };

const nobody: ImpersonationState = { userId: null, impersonatorUserId: null };

export const impersonation = createReducer(nobody as ImpersonationState, (builder) => {
  builder.addCase(
    ImpersonationActions.setImpersonation,
    (state, { payload: { impersonationDetails: details } }) =>
      isImpersonation(details) ? details : state,
  );
});
