import { createAction, createReducer } from "@reduxjs/toolkit";
import type { Call } from "./api/call";
import { json, request } from "./api/request";
import { type ImpersonationDetails, isImpersonation } from "./session";

export const ImpersonationActions = {
  /**
   * On success the staff member is signed in as the user. The password is only sent, never stored.
   */
  claimImpersonationToken: request(
    "CLAIM_IMPERSONATION_TOKEN",
    (token: string, password: string): Call<{ userId?: number; impersonatorId?: number }> => ({
      endpoint: "impersonation/token",
      method: "POST",
      body: { token },
      headers: { ...json, "X-Kelvo-Password": password },
      authenticate: false,
      saveAuthToken: true,
    }),
  ),
  setImpersonation: createAction(
    "SET_IMPERSONATION",
    (impersonationDetails: Partial<ImpersonationDetails> | null) => ({
      payload: { impersonationDetails },
    }),
  ),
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
