import type { FeedService } from "#/platform/network/feed";
import {
  type ApiFailureAction,
  type ApiResult,
  type ApiSuccessAction,
  OUTLIVED,
  sharedErrorAction,
  sharedSuccessAction,
} from "../../api/call";
import { describeFailure } from "../../api/exchange";
import { named } from "../../api/request";
import type { Thunk } from "../../dispatch";
import { currentSession } from "../../session";
import { FeedClient } from "./FeedClient";

type FeedCall<Response, Payload> = {
  ask: (service: FeedService) => Promise<Response>;
  /** Tells the slice what was asked for. */
  payload?: Payload;
};

/**
 * Defines a request to the feed service. Screens and the slice use it like a `sharedRequest`:
 *
 *     getPost: feedRequest("GET_POST", (id: string) => ({ ask: (service) => service.read(id) })),
 */
export function feedRequest<Args extends unknown[], Response, Payload = undefined>(
  type: string,
  build: (...args: Args) => FeedCall<Response, Payload>,
) {
  const success = named<ApiSuccessAction<Response, Payload>>(sharedSuccessAction(type));
  const failure = named<ApiFailureAction<Payload>>(sharedErrorAction(type));

  async function carryOut({ ask, payload }: FeedCall<Response, Payload>) {
    try {
      const response = await ask(FeedClient.getSharedInstance());
      return success({ response, payload: payload as Payload });
    } catch (reason) {
      return failure({ ...describeFailure(reason), payload });
    }
  }

  const create =
    (...args: Args): Thunk<Promise<ApiResult<Response, Payload>>> =>
    async (dispatch) => {
      const session = currentSession();
      const result = await carryOut(build(...args));
      return session.aborted ? failure(OUTLIVED) : dispatch(result);
    };

  return Object.assign(create, { success, failure });
}
