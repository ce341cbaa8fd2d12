/*
 * Describes the requests about a business as creators: each turns its arguments into a call, which
 * the middleware sends when the result is dispatched. The terms are asked for without a token and
 * with `saveAuthToken: false`, so that request goes on even if the session ends meanwhile.
 * `updateOrganization` puts its body into the payload in the shape of an entity table, which lets
 * the entity slice merge it on success. Both photo uploads share one action type, so a reducer
 * that matches one by type matches the other too.
 */
import type { Organization } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { FormBody } from "#/platform/network/http";
import { lastAnswer } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { acceptVersion, json, request } from "../../api/request";

/** A business, as its form fills it. */
export type OrganizationBody = Pick<
  Organization,
  | "name"
  | "email"
  | "address"
  | "addressLines"
  | "city"
  | "state"
  | "zipCode"
  | "placeId"
  | "phone"
  | "catering"
  | "commissary"
>;

export const OrganizationActions = {
  createMyOrg: request("CREATE_ORG", (body: OrganizationBody & { title: string }) => ({
    endpoint: "me/organizations",
    method: "POST",
    headers: json,
    body,
  })),

  /** Fetch me again afterwards. */
  updateOrganization: request("UPDATE_ORGANIZATION", (orgId: number, body: OrganizationBody) => ({
    endpoint: path`organizations/${orgId}`,
    method: "PUT",
    headers: json,
    body,
    payload: { organizations: { [orgId]: body } },
  })),

  getOrgTerms: request(
    "GET_TERMS",
    (): Call<{ s3Url: string }> => ({
      endpoint: "terms/organization",
      authenticate: false,
      saveAuthToken: false,
    }),
  ),

  acceptTermsOfService: request("ACCEPT_TERMS_OF_SERVICE", (orgId: number) => ({
    endpoint: path`me/accept_terms/organization/${orgId}`,
    method: "PUT",
  })),

  getActivatedShift: request(
    "GET_ACTIVATED_SHIFT",
    (orgId: number): Call<Shift | null> => ({
      endpoint: path`organizations/${orgId}/activated_shift`,
    }),
  ),

  uploadOrgPhoto: request("UPLOAD_PHOTO", (orgId: number, file: string) =>
    logo(path`organizations/${orgId}/logo`, "organizationLogoPicture", file),
  ),

  uploadLocationPhoto: request("UPLOAD_PHOTO", (locationId: number, file: string) =>
    logo(path`locations/${locationId}/logo`, "locationLogoPicture", file),
  ),
};

const logo = (endpoint: string, field: string, uri: string): Call => ({
  endpoint,
  method: "POST",
  headers: acceptVersion,
  body: new FormBody({
    [field]: { uri, type: "image/png", name: uri.split("/").at(-1) ?? "" },
  }),
});

/** The first shift that a Pro worked for the business. Null before it, when an empty answer comes. */
export const activatedShift = lastAnswer(
  OrganizationActions.getActivatedShift,
  null,
  (shift: Shift | null) => (shift?.id ? shift : null),
);
