import { createAction } from "@reduxjs/toolkit";
import { lastAnswer, rowsOf } from "../../answers";
import { type ApiResult, type Call, isSuccess } from "../../api/call";
import { path } from "../../api/path";
import { request } from "../../api/request";
import type { Thunk } from "../../dispatch";
import { Schemas } from "../../schemas/worker";
import { uniqueBy } from "../../uniqueBy";

/** A tool that a role calls for. */
export type ApprovedRoleEquipment = { role: number; equipment: number; equipmentName: string };

/** What this role calls for, each tool once. */
export const toolsFor = (role: number, tools: readonly ApprovedRoleEquipment[]) =>
  uniqueBy(
    "equipment",
    tools.filter((tool) => tool.role === role),
  );

const RoleRequests = {
  getWorkerApprovedRoles: request("FIND_MY_ROLES", () => ({
    endpoint: "me/roles",
    schema: Schemas.MYROLES,
  })),

  deleteWorkerApprovedRole: request("DELETE_WORKER_APPROVED_ROLE", (role: number) => ({
    endpoint: path`me/roles/${role}`,
    method: "DELETE",
    payload: role,
  })),

  getWorkerDesiredRoles: request("GET_WORKER_DESIRED_ROLE", () => ({
    endpoint: "me/roles_desired",
    schema: Schemas.WORKER_ROLES,
  })),

  addWorkerDesiredRole: request("ADD_WORKER_DESIRED_ROLE", (role: number) => ({
    endpoint: path`me/roles_desired/${role}`,
    method: "POST",
  })),

  deleteWorkerDesiredRole: request("DELETE_WORKER_DESIRED_ROLE", (role: number) => ({
    endpoint: path`me/roles_desired/${role}`,
    method: "DELETE",
  })),

  getWorkerEquipments: request("GET_WORKER_EQUIPMENTS", () => ({
    endpoint: "me/equipment",
    schema: Schemas.WORKER_EQUIPMENTS,
  })),

  addWorkerEquipment: request("ADD_WORKER_EQUIPMENT", (equipment: number) => ({
    endpoint: path`me/equipment/${equipment}`,
    method: "POST",
    payload: equipment,
  })),

  deleteWorkerEquipment: request("DELETE_WORKER_EQUIPMENT", (equipment: number) => ({
    endpoint: path`me/equipment/${equipment}`,
    method: "DELETE",
    payload: equipment,
  })),

  /** What every role calls for, for somebody who signs up. */
  getRolesEquipment: request(
    "GET_DESIRED_ROLES_EQUIPMENT",
    (): Call<ApprovedRoleEquipment[]> => ({ endpoint: "me/roles/equipment/available" }),
  ),

  /** What the worker's own roles call for. */
  getApprovedRolesEquipment: request(
    "GET_APPROVED_ROLES_EQUIPMENT",
    (): Call<ApprovedRoleEquipment[]> => ({ endpoint: "me/equipment/required" }),
  ),
};

/** The worker's roles, and the tools that they call for. */
export const RoleActions = {
  ...RoleRequests,

  /** Brings the tools that the worker needs and has. It succeeds when both lists have come. */
  checkMissingEquipment: (): Thunk<Promise<ApiResult>> => async (dispatch) => {
    const [needed, owned] = await Promise.all([
      dispatch(RoleRequests.getApprovedRolesEquipment()),
      dispatch(RoleRequests.getWorkerEquipments()),
    ]);
    return isSuccess(needed) ? owned : needed;
  },

  setRolesOrder: createAction("SET_ROLES_ORDER", (roles: number[]) => ({ payload: roles })),
};

export const approvedRolesEquipment = lastAnswer(
  RoleActions.getApprovedRolesEquipment,
  [] as ApprovedRoleEquipment[],
  rowsOf,
);
