import { type ApiResult, isAnswer, isSuccess } from "./api/call";
import { ANSWER_MAY_TAKE_MS, atMost } from "./atMost";

/** Asks once more if no answer comes. There is no limit of time: for what costs money. */
export async function askTwice<Response>(
  ask: () => Promise<ApiResult<Response>>,
  first = ask(),
): Promise<ApiResult<Response>> {
  const result = await first;
  // After the end of a session the next user would be asked about.
  const isOver = !isSuccess(result) && result.isOutlived;
  return isOver || isAnswer(result) ? result : ask();
}

/**
 * Asks something on the way to what the user wants. If two tries bring no answer, or take too long, they go
 * on without.
 *
 * @param first is the question itself if it is already under way.
 */
export async function askAside<Response>(
  ask: () => Promise<ApiResult<Response>>,
  first = ask(),
): Promise<Response | undefined> {
  const result = await atMost(ANSWER_MAY_TAKE_MS, askTwice(ask, first));
  return result && isSuccess(result) ? result.response : undefined;
}
