import { request } from "../api/request";
import { Schemas } from "../schemas/business";

/** The vocabulary of the servers. The answers fill `typeEntities`. */
export const TypeActions = {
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
