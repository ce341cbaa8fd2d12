/*
 * Gives the jobs as one plain list whichever app is running, so a caller such as `useSaveJobs` can
 * search them without knowing where they came from. A failed request passes through unchanged.
 */
import type { WorkHistoryItem } from "#/domain/records/user";
import { isProApp } from "#/platform/build/client";
import { type ApiResult, isSuccess } from "#/state/api/call";
import type { Thunk } from "#/state/dispatch";
import { UserActions } from "#/state/social/profiles";
import { WorkerActions } from "#/state/worker/actions";

/** The jobs that the servers have. Those of a business user come with the profile. */
export const findJobs =
  (userId: number): Thunk<Promise<ApiResult<WorkHistoryItem[]>>> =>
  async (dispatch) => {
    if (isProApp) {
      const found = await dispatch(WorkerActions.getWorkHistory());
      if (!isSuccess(found)) return found;
      // The answer keeps its jobs in a record, whose values become the list. A missing record
      // gives an empty list, not a failure.
      return { ...found, response: Object.values(found.response.entities.workHistory ?? {}) };
    }
    const found = await dispatch(UserActions.getUserProfile(userId, { includesWorkHistory: true }));
    if (!isSuccess(found)) return found;
    return { ...found, response: found.response.user.workHistory ?? [] };
  };
