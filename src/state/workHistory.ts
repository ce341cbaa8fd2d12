import type { WorkHistoryBody } from "#/domain/profile/workHistory";
import type { WorkHistoryItem } from "#/domain/records/user";
import type { Call } from "./api/call";
import { path } from "./api/path";
import { json, request } from "./api/request";

/** Writing one's jobs, in both apps. */
export const WorkHistoryActions = {
  saveWorkHistory: request(
    "SAVE_WORK_HISTORY",
    (body: WorkHistoryBody): Call<WorkHistoryItem, WorkHistoryBody> => ({
      endpoint: "me/work_history",
      method: "POST",
      headers: json,
      body,
      payload: body,
    }),
  ),

  updateWorkHistory: request(
    "UPDATE_WORK_HISTORY",
    (id: number, changes: Partial<WorkHistoryBody>) => ({
      endpoint: path`me/work_history/${id}`,
      method: "PUT",
      headers: json,
      body: changes,
      payload: { id, changes },
    }),
  ),

  deleteWorkHistory: request("DELETE_WORK_HISTORY", (id: number) => ({
    endpoint: path`me/work_history/${id}`,
    method: "DELETE",
    payload: { id },
  })),
};
