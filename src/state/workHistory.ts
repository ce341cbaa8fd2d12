import type { WorkHistoryBody } from "#/domain/profile/workHistory";
import type { WorkHistoryItem } from "#/domain/records/user";
import type { Call } from "./api/call";
import { path } from "./api/path";
import { json, request } from "./api/request";

/** Writing one's jobs, in both apps. */
export const WorkHistoryActions = {
  saveWorkHistory: request(
    "SAVE_WORK_HISTORY",
    (body: WorkHistoryBody): Call<WorkHistoryItem> => ({
      endpoint: "me/work_history",
      method: "POST",
      headers: json,
      body,
    }),
  ),

  updateWorkHistory: request(
    "UPDATE_WORK_HISTORY",
    (id: number, body: Partial<WorkHistoryBody>): Call<WorkHistoryItem> => ({
      endpoint: path`me/work_history/${id}`,
      method: "PUT",
      headers: json,
      body,
    }),
  ),

  deleteWorkHistory: request("DELETE_WORK_HISTORY", (id: number) => ({
    endpoint: path`me/work_history/${id}`,
    method: "DELETE",
  })),
};
