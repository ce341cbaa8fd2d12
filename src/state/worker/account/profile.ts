/*
 * Defines the requests that read and change the signed-in user's record, along with those for
 * terms and types. Answers described by `Schemas.USER` carry user records, which `me` picks up by
 * table and not by request. `updateMeVisibility` has no schema; it repeats its body as payload,
 * and `accepted` copies the flag from there.
 */
import type { User, Worker } from "#/domain/records/user";
import { json, request } from "../../api/request";
import { Schemas } from "../../schemas/worker";
import { UserActions } from "../../social/profiles";
import { UserExpand } from "./signIn";

/** What the worker can change of their own record. */
type UserChanges = Partial<Omit<User, "worker">> & {
  /**
   * Left out above and added again as partial, so that a change can send a few worker fields
   * without the whole worker.
   */
  worker?: Partial<Worker>;
  geoData?: object;
};

/**
 * `getMe` and `getMeWorker` share the name `GET_ME`, so a reducer can't rely on it to tell the
 * full answer from the short one. Keep "worker" in the `expand` of both and of `updateMe`: `me`
 * takes an answer to these without a worker as a refusal and signs the user out, unless the
 * sign-up experiment is on.
 */
export const ProfileActions = {
  getMe: request("GET_ME", () => ({
    endpoint: "me",
    query: { expand: [...UserExpand, "userSkills", "workHistoryActive", "kelvoExperience"] },
    schema: Schemas.USER,
    saveAuthToken: true,
  })),

  /** The same with less in the answer, to be quick at the start. */
  getMeWorker: request("GET_ME", () => ({
    endpoint: "me",
    query: { expand: "worker" },
    schema: Schemas.USER,
    saveAuthToken: true,
  })),

  updateMe: request("UPDATE_ME", (body: UserChanges, headers: Record<string, string> = {}) => ({
    endpoint: "me",
    method: "PUT",
    headers: { ...json, ...headers },
    query: { expand: ["worker", "userRoles", "workerWorkRegions"] },
    body,
    schema: Schemas.USER,
  })),

  saveLanguagePreference: request("SAVE_LANGUAGE_PREFERENCE", (language: string) => ({
    endpoint: "me",
    method: "PUT",
    changesNothing: true,
    tellsOfPhone: true,
    headers: json,
    body: { language },
  })),

  updateMeVisibility: request("UPDATE_ME_VISIBILITY", (body: { isPublic: boolean }) => ({
    endpoint: "me/visibility",
    method: "PUT",
    headers: json,
    body,
    payload: body,
  })),

  getUserProfile: UserActions.getUserProfile,

  getTermsOfService: request("GET_CURRENT_TERMS_OF_SERVICE", () => ({
    endpoint: "terms/worker",
    schema: Schemas.TERMS,
  })),

  acceptTermsOfService: request("ACCEPT_TERMS_OF_SERVICE", () => ({
    endpoint: "me/accept_terms/worker",
    method: "PUT",
    query: { expand: "worker" },
    schema: Schemas.USER,
  })),

  /** Right after a sign-up the body has the new user. */
  acceptMemberTermsOfService: request(
    "ACCEPT_MEMBER_TERMS_OF_SERVICE",
    (body?: { user: object }) => ({
      endpoint: "me/accept_terms/member",
      method: "PUT",
      headers: json,
      body,
      schema: Schemas.USER,
    }),
  ),

  findTypes: request("FIND_TYPES", () => ({
    endpoint: "types",
    schema: Schemas.TYPE,
    authenticate: false,
    saveAuthToken: false,
  })),
};
