import type { User } from "#/domain/records/user";
import { isSuccess } from "#/state/api/call";
import { ANSWER_MAY_TAKE_MS, atMost } from "#/state/atMost";
import type { Thunk } from "#/state/dispatch";
import { WorkerActions } from "#/state/worker/actions";

/** The signed-in worker as the server knows them, unless the answer takes too long to wait for. */
export const fetchMe = (): Thunk<Promise<User | undefined>> => async (dispatch) => {
  const me = await atMost(ANSWER_MAY_TAKE_MS, dispatch(WorkerActions.getMe()));
  return me && isSuccess(me) ? me.response.entities.user?.[me.response.result] : undefined;
};
