import type { TransferMethodBody } from "#/domain/records/organization";
import { path } from "../../api/path";
import { json, request } from "../../api/request";
import { Schemas } from "../../schemas/business";

/** How a business pays. The answers fill `methodEntities`. */
export const ChargeMethodActions = {
  findChargeMethods: request("FIND_TRANSFER_METHODS", (orgId: number) => ({
    endpoint: path`organizations/${orgId}/charge_methods`,
    schema: Schemas.METHOD_ARRAY,
  })),

  /** The numbers stay out of the payload, because slices and logs see it. */
  createChargeMethod: request(
    "CREATE_ORGANIZATION_CHARGE_METHOD",
    (orgId: number, body: TransferMethodBody) => ({
      endpoint: path`organizations/${orgId}/charge_methods`,
      method: "POST",
      headers: json,
      body,
      schema: Schemas.METHOD,
    }),
  ),

  /** `publicToken` and `account` are what Plaid Link returned. */
  verifyOrganizationPlaidAccount: request(
    "VERIFY_ORGANIZATION_PLAID_ACCOUNT",
    (
      orgId: number,
      body: { publicToken: string; account: Record<string, unknown>; billingAccountId: number },
    ) => ({
      endpoint: path`organizations/${orgId}/charge_methods/plaid_verification`,
      method: "POST",
      headers: json,
      body,
      schema: Schemas.METHOD,
      payload: { about: body.billingAccountId },
    }),
  ),

  /** Confirms a bank account by the two small deposits that it got, in cents. */
  verifyOrganizationChargeMethod: request(
    "VERIFY_ORGANIZATION_CHARGE_METHOD",
    (orgId: number, methodId: number, body: { amounts: [number | null, number | null] }) => ({
      endpoint: path`organizations/${orgId}/charge_methods/${methodId}/verify`,
      method: "PUT",
      headers: json,
      body,
    }),
  ),
};
