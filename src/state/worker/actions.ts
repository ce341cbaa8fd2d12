import { createAction } from "@reduxjs/toolkit";
import type { User } from "#/domain/records/user";
import { json, request } from "../api/request";
import type { Table } from "../schemas/normalize";
import { Schemas } from "../schemas/worker";
import { clearData, logout } from "../signOut";
import type { LoginRecord } from "./loginRecord";

const UserExpand = [
  "worker",
  "workerArchived",
  "userRolesDesired",
  "userRoles",
  "workerWorkRegions",
  "workHistory",
  "userReferences",
  "equipment",
] as const;

/** The requests and local actions of the worker app. */
export const WorkerActions = {
  login: request("LOGIN", (email: string, password: string) => ({
    endpoint: "login",
    method: "POST",
    headers: json,
    query: { expand: UserExpand },
    body: { email, password },
    schema: Schemas.USER,
    authenticate: false,
    saveAuthToken: true,
  })),

  logout,
  clearData,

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

  findTypes: request("FIND_TYPES", () => ({
    endpoint: "types",
    schema: Schemas.TYPE,
    authenticate: false,
    saveAuthToken: false,
  })),

  /** Restores who was signed in when the app last ran. */
  setUserData: createAction(
    "SET_USER_DATA",
    (usersObject: Table<User>, loginObject: LoginRecord) => ({
      payload: { usersObject, loginObject },
    }),
  ),
};
