import type { UserReference } from "#/domain/records/user";
import { type ApiResult, allOf, type Call } from "../../api/call";
import { path } from "../../api/path";
import { acceptVersion, json, request } from "../../api/request";
import type { Thunk } from "../../dispatch";
import { Schemas } from "../../schemas/worker";
import { WorkHistoryActions } from "../../workHistory";

type NewReference = {
  name: string;
  phone: string;
  /** The job that the reference can speak of. */
  workHistoryId: number;
  isSupervisor: boolean;
  isCoworker: boolean;
  shouldSendReferral: boolean;
};

const ExperienceRequests = {
  getWorkHistory: request("GET_WORK_HISTORY", () => ({
    endpoint: "me/work_history",
    schema: Schemas.WORK_HISTORY_ARRAY,
  })),

  getReference: request("GET_REFERENCE", () => ({
    endpoint: "me/reference",
    schema: Schemas.REFERENCE_ARRAY,
  })),
};

/** Where the worker has worked, and who can say how it went. */
export const ExperienceActions = {
  ...WorkHistoryActions,
  ...ExperienceRequests,

  createReference: request(
    "CREATE_REFERENCE",
    (body: NewReference): Call<UserReference> => ({
      endpoint: "me/reference",
      method: "POST",
      headers: { ...json, ...acceptVersion },
      body,
    }),
  ),

  /** One that is no longer `active` is withdrawn. */
  updateReference: request(
    "UPDATE_REFERENCE",
    (referenceId: number, body: Partial<NewReference> & { active?: boolean }) => ({
      endpoint: path`me/reference/${referenceId}`,
      method: "POST",
      headers: json,
      body,
    }),
  ),

  /** After a change, for every screen that shows jobs or references. */
  reloadMe: (): Thunk<Promise<ApiResult>> => async (dispatch) =>
    allOf(
      await Promise.all([
        dispatch(ExperienceRequests.getWorkHistory()),
        dispatch(ExperienceRequests.getReference()),
      ]),
    ),
};
