import { type ApiResult, isAnswer, isSuccess } from "./api/call";
import { ANSWER_MAY_TAKE_MS, atMost } from "./atMost";

/** Who has waited for longer doesn't want to wait for as long again. */
const IS_ASKED_AGAIN_WITHIN_MS = 30_000;

/** Asks once more if no answer comes, however long that takes: for what costs money. */
export async function askTwice<Response>(
  ask: () => Promise<ApiResult<Response>>,
  first = ask(),
): Promise<ApiResult<Response>> {
  const askedAt = Date.now();
  const result = await first;
  // After the end of a session the next user would be asked about.
  const isOver =
    (!isSuccess(result) && result.isOutlived) || Date.now() - askedAt > IS_ASKED_AGAIN_WITHIN_MS;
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
