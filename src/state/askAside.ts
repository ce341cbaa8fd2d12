import { type ApiResult, isAnswer, isSuccess } from "./api/call";
import { ANSWER_MAY_TAKE_MS, atMost } from "./atMost";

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
  async function askTwice() {
    const result = await first;
    return isAnswer(result) ? result : ask();
  }
  const result = await atMost(ANSWER_MAY_TAKE_MS, askTwice());
  return result && isSuccess(result) ? result.response : undefined;
}
