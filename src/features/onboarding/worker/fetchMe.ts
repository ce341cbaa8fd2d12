import type { User } from "#/domain/records/user";
import { isSuccess } from "#/state/api/call";
import { ANSWER_MAY_TAKE_MS, atMost } from "#/state/atMost";
import type { Thunk } from "#/state/dispatch";
import { ownUser } from "#/state/own";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";

/**
 * The signed-in worker as the server knows them. If the answer is lost or takes too long to wait for, they are
 * as the last one told, such as that to their sign-in.
 */
export const fetchMe =
  (): Thunk<Promise<User | undefined>, WorkerAppState> => async (dispatch, getState) => {
    const me = await atMost(ANSWER_MAY_TAKE_MS, dispatch(WorkerActions.getMe()));
    const fresh = me && isSuccess(me) && me.response.entities.user?.[me.response.result];
    return fresh || ownUser(getState());
  };
