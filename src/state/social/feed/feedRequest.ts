import type { FeedService } from "#/platform/network/feed";
import {
  type ApiFailureAction,
  type ApiResult,
  type ApiSuccessAction,
  OUTLIVED,
  sharedErrorAction,
  sharedSuccessAction,
} from "../../api/call";
import { askUntilCurrent, countChange } from "../../api/changes";
import { describeFailure } from "../../api/exchange";
import { handOver } from "../../api/handOver";
import { named } from "../../api/request";
import type { Dispatch, Thunk } from "../../dispatch";
import { currentSession } from "../../session";
import { FeedClient } from "./FeedClient";

type Ask<Response> = (service: FeedService) => Promise<Response>;

type FeedCall<Response, Payload> = {
  /** Tells the slice what was asked for. */
  payload?: Payload;
} & ({ read: Ask<Response>; change?: undefined } | { change: Ask<Response>; read?: undefined });

/**
 * Defines a request to the feed service. Screens and the slice use it like a `sharedRequest`:
 *
 *     getPost: feedRequest("GET_POST", (id: string) => ({ read: (service) => service.read(id) })),
 */
export function feedRequest<Args extends unknown[], Response, Payload = undefined>(
  type: string,
  build: (...args: Args) => FeedCall<Response, Payload>,
) {
  const success = named<ApiSuccessAction<Response, Payload>>(sharedSuccessAction(type));
  const failure = named<ApiFailureAction<Payload>>(sharedErrorAction(type));

  async function carryOut(dispatch: Dispatch, call: FeedCall<Response, Payload>) {
    const { read, change, payload } = call;
    try {
      const service = await dispatch(FeedClient.getSharedInstance());
      const response = await (read ? askUntilCurrent(() => read(service)) : change(service));
      return success({ response, payload: payload as Payload });
    } catch (reason) {
      return failure({ ...describeFailure(reason), payload });
    } finally {
      if (change) countChange();
    }
  }

  const create =
    (...args: Args): Thunk<Promise<ApiResult<Response, Payload>>> =>
    async (dispatch) => {
      const session = currentSession();
      const result = await carryOut(dispatch, build(...args));
      return session.aborted ? failure(OUTLIVED) : handOver(dispatch, result, failure.type);
    };

  return Object.assign(create, { success, failure });
}
