import { createAction } from "@reduxjs/toolkit";
import type { User } from "#/domain/records/user";
import type { Call } from "../../api/call";
import { json, request } from "../../api/request";
import type { Table } from "../../schemas/normalize";
import { Schemas } from "../../schemas/worker";
import { clearData, logout } from "../../signOut";
import type { LoginRecord } from "./loginRecord";

/** What the app wants to know of who signs in. */
export const UserExpand = [
  "worker",
  "workerArchived",
  "userRolesDesired",
  "userRoles",
  "workerWorkRegions",
  "workHistory",
  "userReferences",
  "equipment",
] as const;

const startsSession = { authenticate: false, saveAuthToken: true } as const;

type NewUser = {
  email: string;
  firstName: string;
  lastName: string;
  phone: string;
  /** Absent for somebody who signs up with another service. */
  password?: string;
  referredByCode?: string;
};

export const SignInActions = {
  login: request("LOGIN", (email: string, password: string) => ({
    ...startsSession,
    endpoint: "login",
    method: "POST",
    headers: json,
    query: { expand: UserExpand },
    body: { email, password },
    schema: Schemas.USER,
  })),

  /** The token is what the service gave: a text, or Apple's whole answer. */
  socialLogin: request(
    "SOCIAL_LOGIN",
    (network: "google" | "facebook" | "apple", socialToken: string | object) => ({
      ...startsSession,
      endpoint: "auth/social",
      method: "POST",
      headers: json,
      query: { expand: UserExpand },
      body: { network, socialToken },
      schema: Schemas.USER,
    }),
  ),

  createNewUser: request(
    "CREATE_USER",
    (body: NewUser): Call<User> => ({
      ...startsSession,
      endpoint: "users/new",
      method: "POST",
      headers: json,
      body,
    }),
  ),

  /** Makes the user a Pro. Who has just signed up with another service has no token yet. */
  createWorker: request(
    "CREATE_WORKER_USER",
    (body: Partial<NewUser>, isSocial: boolean = false, authenticate: boolean = true) => ({
      endpoint: isSocial ? "me/worker/new" : "me/worker",
      method: "PUT",
      headers: json,
      body,
      schema: Schemas.USER,
      authenticate,
      saveAuthToken: true,
    }),
  ),

  logout,
  clearData,
  cleanLoginError: createAction("CLEAN_LOGIN_ERROR"),

  /** Restores who was signed in when the app last ran. */
  setUserData: createAction(
    "SET_USER_DATA",
    (usersObject: Table<User>, loginObject: LoginRecord) => ({
      payload: { usersObject, loginObject },
    }),
  ),
};
