import type { ArchiveReason } from "#/domain/signUp/applicationStatus";
import type { Call } from "../../api/call";
import { json, request } from "../../api/request";

/** On the way from a new account to an approved Pro. */
export const ApplicationActions = {
  /** The answer names the page on which the worker signs. */
  activationSignDocumentsUrl: request(
    "ACTIVATION_SIGN_DOCS_URL",
    (
      ssn = "",
      beneficiaryName = "",
      beneficiaryAddress = "",
      beneficiaryRelationship = "",
    ): Call<{ object?: { url?: string | null } | null }> => ({
      endpoint: "me/helloworks",
      method: "POST",
      headers: json,
      body: {
        verificationType: "phone",
        SSN: ssn,
        beneficiaryName,
        beneficiaryAddress,
        beneficiaryRelationship,
        signInsurance: true,
      },
    }),
  ),

  getMeArchiveReason: request(
    "GET_ME_ARCHIVE_REASON",
    (): Call<ArchiveReason | null> => ({ endpoint: "me/archive_reason" }),
  ),

  reReviewApplication: request("REREVIEW_APPLICATION", () => ({
    endpoint: "me/re_review_application",
    method: "POST",
  })),
};
