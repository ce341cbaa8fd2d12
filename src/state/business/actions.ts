import { json, request } from "../api/request";
import { Schemas } from "../schemas/business";
import { clearData, logout } from "../signOut";

/** The requests and local actions of the business app. */
export const BusinessActions = {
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

  logout,
  clearAllData: clearData,

  getMe: request("GET_ME", () => ({
    endpoint: "me",
    query: { expand: ["organizations", "organizations.locations"] },
    schema: Schemas.ORG_USER,
    saveAuthToken: true,
  })),

  findTypes: request("FIND_ROLES", () => ({
    endpoint: "types",
    schema: Schemas.TYPE,
    authenticate: false,
    saveAuthToken: false,
  })),

  getAllEnums: request("GET_ALL_ENUMS", () => ({
    endpoint: "enums",
    schema: Schemas.ENUM,
    authenticate: false,
    saveAuthToken: false,
  })),
};
