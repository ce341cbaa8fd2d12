import { connectFeedService, type FeedService } from "#/platform/network/feed";
import { type Call, isSuccess } from "../../api/call";
import { SharedApi } from "../../api/SharedApi";
import type { Thunk } from "../../dispatch";
import { currentSession } from "../../session";

let connection: Promise<FeedService> | undefined;

const getAuthToken = SharedApi.get(
  "GET_STREAM_AUTH_TOKEN",
  (): Call<{ token: string }> => ({ endpoint: "feeds/auth_token" }),
);

const open =
  (onRefused: () => void): Thunk<Promise<FeedService>> =>
  async (dispatch) => {
    const answer = await dispatch(getAuthToken());
    if (!isSuccess(answer)) {
      const { errorCode: statusCode, error: message } = answer;
      throw { statusCode, message };
    }
    return connectFeedService(answer.response.token, onRefused);
  };

export const FeedClient = {
  /**
   * The connection of the signed-in member to the feed service. Whatever reads the feed first makes it,
   * and the rest wait for it. One that failed, or whose token is refused, is made anew by the next.
   */
  getSharedInstance: (): Thunk<Promise<FeedService>> => (dispatch) => {
    if (connection) return connection;
    const session = currentSession();
    const leave = () => {
      if (connection === opened) connection = undefined;
      opened.then((service) => service.close()).catch(() => {});
    };
    const opened = dispatch(open(leave));
    connection = opened;
    opened.catch(leave);
    // The next member on this phone must see nothing of this one.
    session.addEventListener("abort", leave, { once: true });
    return opened;
  },
};
