import { isProApp } from "#/platform/build/client";
import type { Call } from "./api/call";
import { json, request } from "./api/request";

const reset = { method: "POST", headers: json, authenticate: false } as const;

/** A forgotten password is reset with a code, or with the link of an email. */
export const PasswordActions = {
  requestTokenForResetingPassword: request(
    "REQUEST_TOKEN_FOR_RESETING_PASSWORD",
    (email: string): Call<{ sentTo?: string | null; phone?: string | null }> => ({
      ...reset,
      endpoint: "reset/token",
      body: { email },
    }),
  ),

  verifyResetToken: request(
    "VERIFY_RESET_TOKEN",
    (email: string, token: string): Call<{ passwordResetHash: string }> => ({
      ...reset,
      endpoint: "reset/token",
      body: { email, token },
    }),
  ),

  resetPasswordWithEmail: request("RESET_PASSWORD_WITH_EMAIL", (email: string) => ({
    ...reset,
    endpoint: `reset/${isProApp ? "worker" : "organization"}`,
    body: { email },
  })),

  /** `c` is the hash that a code was answered with, or the code of a link. */
  changeMyPassword: request(
    "CHANGE_MY_PASSWORD",
    (body: { newPassword: string }, query: { c: string }) => ({
      ...reset,
      method: "PUT",
      endpoint: "me/password",
      query,
      body,
    }),
  ),

  /** Nobody is signed in by this. It succeeds if this is the password. */
  tryPassword: request("TRY_PASSWORD", (email: string, password: string) => ({
    ...reset,
    endpoint: "login",
    body: { email, password },
    saveAuthToken: false,
  })),

  updateMePassword: request(
    "UPDATE_ME_PASSWORD",
    (body: { oldPassword: string; newPassword: string }) => ({
      endpoint: "me/password",
      method: "PUT",
      headers: json,
      body,
    }),
  ),
};
