import type { ApiAction, ApiResult } from "./api/call";
import type { Dispatch } from "./dispatch";

/** For tests: each request of this store waits until the test answers it. */
export function answerByHand<Store extends { dispatch: Dispatch }>(store: Store) {
  const waiting: ((answer: Response) => void)[] = [];
  jest
    .spyOn(globalThis, "fetch")
    .mockImplementation(() => new Promise((answer) => waiting.push(answer)));

  /** Waits until a request with this result goes out, and returns what answers it. */
  async function sent(result: Promise<ApiResult>) {
    const before = waiting.length;
    while (waiting.length === before) await new Promise(setImmediate);
    const answer = waiting.at(-1);
    return (body: unknown, status = 200) => {
      const headers = { "Content-Type": "application/json" };
      answer?.(new Response(JSON.stringify(body), { status, headers }));
      return result;
    };
  }
  const send = (action: ApiAction<unknown, unknown>) => sent(store.dispatch(action));
  const ask = async (action: ApiAction<unknown, unknown>, body: unknown, status?: number) =>
    (await send(action))(body, status);

  return { ...store, sent, send, ask };
}
