import { connectFeedService, type FeedService } from "#/platform/network/feed";
import { type ApiResult, type Call, isSuccess } from "../../api/call";
import { SharedApi } from "../../api/SharedApi";
import type { Thunk } from "../../dispatch";
import { currentSession } from "../../session";

let connected: FeedService | undefined;

const getAuthToken = SharedApi.get(
  "GET_STREAM_AUTH_TOKEN",
  (): Call<{ token: string }> => ({ endpoint: "feeds/auth_token" }),
);

/** The connection of the signed-in member to the feed service. */
export const FeedClient = {
  /** Returns the result of asking for the member's token. A new client replaces the earlier one. */
  initialize: (): Thunk<Promise<ApiResult>> => async (dispatch) => {
    const session = currentSession();
    const answer = await dispatch(getAuthToken());
    if (!isSuccess(answer)) return answer;
    const service = await connectFeedService(answer.response.token);
    if (session.aborted) return answer;
    connected?.close();
    connected = service;
    // The next member on this phone must see nothing of this one.
    const leave = () => {
      service.close();
      if (connected === service) connected = undefined;
    };
    session.addEventListener("abort", leave, { once: true });
    return answer;
  },

  /** Throws before the first `initialize`. */
  getSharedInstance() {
    if (!connected) throw new Error("The feed is not connected. Please try again.");
    return connected;
  },
};
