/*
 * Turns the description of a feed service call into a thunk creator that also carries its
 * `success` and `failure` action creators. The description from `build` goes to `callFeed`, which
 * connects, sends and wraps the outcome in an action, so a refusal ends as a failure and not as a
 * rejected promise. `create` then passes that action to `handOver`. Reads go through
 * `askUntilCurrent`, while changes are sent directly and counted afterwards.
 */
import type { FeedUser } from "#/domain/records/feed";
import type { FeedService } from "#/platform/network/feed";
import { strings } from "#/strings/tableB";
import {
  type ApiFailureAction,
  type ApiResult,
  type ApiSuccessAction,
  OUTLIVED,
  sharedErrorAction,
  sharedSuccessAction,
} from "../../api/call";
import { askUntilCurrent, countChange } from "../../api/changes";
import { describeFailure, noAnswer } from "../../api/exchange";
import { handOver } from "../../api/handOver";
import { named } from "../../api/request";
import type { Dispatch, Thunk } from "../../dispatch";
import { currentSession } from "../../session";
import { FeedClient } from "./FeedClient";
import { type MemberState, ownFeedUser } from "./ownFeedUser";

type Ask<Response> = (service: FeedService) => Promise<Response>;
/** The service doesn't repeat who makes a change. */
type Change<Response> = (service: FeedService, member: FeedUser) => Promise<Response>;

type Refusal = {
  statusCode?: number;
  message?: string;
  isUnanswered?: boolean;
  isMemberRefused?: boolean;
};

/**
 * A call has either `read` or `change`, so testing `read` is enough to tell them apart.
 */
type FeedCall<Response, Payload> = {
  /** Tells the slice what was asked for. */
  payload?: Payload;
} & ({ read: Ask<Response>; change?: undefined } | { change: Change<Response>; read?: undefined });

function describe(reason: unknown) {
  const { isUnanswered, message = strings.something_went_wrong } = reason as Partial<Refusal>;
  return isUnanswered ? noAnswer() : describeFailure({ ...(reason as Refusal), message });
}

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

  async function callFeed(dispatch: Dispatch, member: FeedUser, call: FeedCall<Response, Payload>) {
    const { read, change, payload } = call;
    const session = currentSession();
    // Asks for the service inside the function, so that a second attempt doesn't reuse the refused
    // connection.
    const send = async () => {
      const service = await dispatch(FeedClient.getSharedInstance());
      return read ? askUntilCurrent(() => read(service)) : change(service, member);
    };
    try {
      const response = await send().catch((reason: Refusal) => {
        // The token may have run out. The next connection has a fresh one.
        if (!reason.isMemberRefused || session.aborted) throw reason;
        // Runs at most once per call: a second refusal goes to the outer `catch` and becomes a
        // failure.
        return send();
      });
      return success({ response, payload: payload as Payload });
    } catch (reason) {
      return failure({ ...describe(reason), payload });
    } finally {
      // Counts failed changes too, since one whose answer got lost may still have been carried
      // out.
      if (change) countChange();
    }
  }

  const create =
    (...args: Args): Thunk<Promise<ApiResult<Response, Payload>>> =>
    async (dispatch, getState) => {
      // Taken before the first wait, so the check below concerns the session in which the request
      // began.
      const session = currentSession();
      const result = await callFeed(
        dispatch,
        ownFeedUser(getState() as MemberState),
        build(...args),
      );
      // A result from an ended session is not handed on; the caller gets a failure instead.
      return session.aborted ? failure(OUTLIVED) : handOver(dispatch, result, failure.type);
    };

  return Object.assign(create, { success, failure });
}
