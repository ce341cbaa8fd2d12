/*
 * Describes how a user signs in, signs up, is read and is changed. `login` and `createNewUser` go
 * out without a token but keep the one they get, which makes the middleware clear the cookies
 * before sending and start a new session on success. `getPrefilledInfo` reads the same endpoint as
 * `getMe`, but sends and keeps no token. Answers with a schema arrive as entity tables, while the
 * two updates also carry their changes in the payload, from which the `me` slice takes them.
 */
import type { InvitedUser, OrgUser } from "#/domain/records/organization";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { json, request } from "../../api/request";
import { Schemas } from "../../schemas/business";

/** Who signs up, or what somebody changes about themselves. */
export type OrgUserBody = Pick<OrgUser, "firstName" | "lastName" | "email" | "phone"> & {
  /**
   * Belongs in the request body only; the payload, which the reducers see, must not carry it.
   */
  password: string;
  referredByCode?: string;
};

/** What the slices learn of it. */
export type OwnChanges = Partial<Omit<OrgUserBody, "password" | "referredByCode">> & {
  /**
   * Comes from `updateMeOrgUser`, not from `updateMe`. A payload of only a title leaves the names
   * in the `me` slice as they were.
   */
  title?: string;
};

/** Signing in and up, and the signed-in user. */
export const SignInActions = {
  login: request("LOGIN", (email: string, password: string) => ({
    endpoint: "login",
    method: "POST",
    headers: json,
    query: { expand: "organizations" },
    body: { email, password },
    schema: Schemas.ORG_USER,
    authenticate: false,
    saveAuthToken: true,
  })),

  createNewUser: request(
    "CREATE_ORG_USER",
    (body: OrgUserBody): Call<{ userId: number }> => ({
      endpoint: "users/new",
      method: "POST",
      headers: json,
      body,
      authenticate: false,
      saveAuthToken: true,
    }),
  ),

  /** The person for whom a sign-up link was made. Its parameters include the code `c`. */
  getPrefilledInfo: request(
    "GET_PREFILLED_INFO",
    (query: Partial<Record<string, string>>): Call<InvitedUser> => ({
      endpoint: "me",
      query: { expand: ["organizations", "organizationUsers"], ...query },
      authenticate: false,
      saveAuthToken: false,
    }),
  ),

  getMe: request("GET_ME", () => ({
    endpoint: "me",
    query: { expand: ["organizations", "organizations.locations"] },
    schema: Schemas.ORG_USER,
    saveAuthToken: true,
  })),

  /** Fetch me again afterwards. */
  updateMe: request("UPDATE_ME", (body: Partial<OrgUserBody>) => {
    // Splits off what the reducers must not get, while the body below still goes out whole. For `{
    // firstName: "Ann", password: "x" }` the server gets both fields and the payload is `{
    // firstName: "Ann" }`. Another field that must stay out of the store has to be taken out here
    // and in `OwnChanges`.
    const { password: _password, referredByCode: _code, ...changes } = body;
    return {
      endpoint: "me",
      method: "PUT",
      headers: json,
      body,
      schema: Schemas.ORG_USER,
      payload: changes as OwnChanges,
    };
  }),

  updateMeOrgUser: request("UPDATE_ME_ORG", (orgId: number, body: { title: string }) => ({
    endpoint: path`me/organizations/${orgId}`,
    method: "POST",
    headers: json,
    body,
    payload: body as OwnChanges,
  })),
};
