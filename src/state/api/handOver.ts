import { reportError } from "#/platform/services/reportError";
import type { ApiResult } from "./call";
import { unreadable } from "./exchange";

/** Gives a result to the slices. An answer that they can't take is not what was asked for: a failure. */
export function handOver<Response, Payload>(
  dispatch: (result: ApiResult<Response, Payload>) => unknown,
  result: ApiResult<Response, Payload>,
  failure: string,
) {
  try {
    return dispatch(result) as ApiResult<Response, Payload>;
  } catch (reason) {
    reportError(reason);
    const refused = { type: failure, ...unreadable(), payload: result.payload };
    return dispatch(refused) as ApiResult<Response, Payload>;
  }
}
