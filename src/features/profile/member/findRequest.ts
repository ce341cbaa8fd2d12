import { type ApiFailureAction, isSuccess } from "#/state/api/call";
import type { Thunk } from "#/state/dispatch";
import { ConnectionsActions } from "#/state/social/connections/actions";

/**
 * The id of the request that the user received from this member, or sent to them. The store holds only
 * some pages, and not the newest state of them. Null when there is no such request any more.
 */
export const findRequest =
  (type: "received" | "sent", userId: number): Thunk<Promise<number | ApiFailureAction | null>> =>
  async (dispatch) => {
    const side = type === "received" ? "fromUserId" : "toUserId";
    let offset = 0;
    while (true) {
      const page = await dispatch(ConnectionsActions.getMeConnectionsRequested(type, offset));
      if (!isSuccess(page)) return page;
      const requests = page.response.data ?? [];
      const request = requests.find((one) => Number(one[side]) === userId);
      if (request) return request.id;
      offset += requests.length;
      // The count may leave out the ignored ones, which come too.
      if (requests.length === 0) return null;
    }
  };
