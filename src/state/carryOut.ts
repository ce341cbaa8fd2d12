import { reportError } from "#/platform/services/reportError";
import {
  type ApiAction,
  type ApiResult,
  CALL_API,
  CALL_API_SHARED,
  isAnswer,
  isSuccess,
  isUndone,
} from "./api/call";
import { noAnswer } from "./api/exchange";
import type { Dispatch, Thunk } from "./dispatch";
import { inTurn } from "./inTurn";

export type Request<Response, Payload = unknown> =
  ApiAction<Response, Payload> | Thunk<Promise<ApiResult<Response, Payload>>>;

/** Whether something is so on the servers. Undefined if they can't be asked. */
export type Lookup = Thunk<Promise<boolean | undefined>>;

/** Reads something again, and looks whether it is so. What the servers refuse to show isn't. */
export const whether =
  <Response>(read: Request<Response>, isSo: (response: Response) => boolean): Lookup =>
  async (dispatch) => {
    const fresh = await dispatch(read as ApiAction<Response>);
    if (isSuccess(fresh)) return isSo(fresh.response);
    return isAnswer(fresh) ? false : undefined;
  };

type Outcome<Response, Payload> = Thunk<
  Promise<ApiResult<Response | undefined, Payload | undefined>>
>;

/**
 * Sends a request that changes something. A lost answer is no refusal, and neither is the answer that
 * this was done already: after a failure `hasHappened` tells what is true.
 *
 *     const confirm = useAct(
 *       () => dispatch(carryOut(WorkerActions.confirm(id), gigIs(id, isConfirmed))),
 *       () => goBack(),
 *     );
 *
 * What happened without an answer is a success without `response`.
 *
 * Nothing is sent twice: as long as a try is under way or nobody knows what became of it, the next one
 * waits and looks first, also when it comes from another screen.
 *
 * @param about What the request acts on, where its address doesn't tell, as with `favorite 12`.
 */
export function carryOut<Response, Payload>(
  request: ApiAction<Response, Payload>,
  hasHappened: Lookup,
  about?: string,
): Outcome<Response, Payload>;
export function carryOut<Response, Payload>(
  request: Thunk<Promise<ApiResult<Response, Payload>>>,
  hasHappened: Lookup,
  about: string,
): Outcome<Response, Payload>;
export function carryOut<Response, Payload>(
  request: Request<Response, Payload>,
  hasHappened: Lookup,
  about = addressOf(request),
): Outcome<Response, Payload> {
  return (dispatch: Dispatch) => {
    const done = { type: "CARRIED_OUT_SUCCESS", response: undefined, payload: undefined };
    // What can't be read can't be told either.
    const look = () => dispatch(hasHappened).catch(reportError);

    return inTurn<Response | undefined, Payload | undefined, true>(about, async (wasTried) => {
      if (wasTried) {
        const isDone = await look();
        if (isDone) return { result: done, trace: true };
        if (isDone === undefined) return { result: inDoubt(), trace: true };
      }
      const result = await dispatch(request as ApiAction<Response, Payload>);
      if (isSuccess(result)) return { result, trace: true };
      if (result.isOutlived) return { result };
      if (await look()) return { result: done, trace: true };
      return isUndone(result)
        ? { result }
        : { result: { ...result, isInDoubt: true }, trace: true };
    });
  };
}

/** For a try that wasn't made, since nobody knows what became of the last one. */
export const inDoubt = () => ({ type: "", ...noAnswer(), isInDoubt: true });

/** What a request acts on, as far as its address tells. */
export function addressOf(request: object) {
  const calls = request as Partial<
    Record<string, { method?: string; endpoint: string | (() => string) }>
  >;
  const { method = "GET", endpoint = "" } = calls[CALL_API] ?? calls[CALL_API_SHARED] ?? {};
  return `${method} ${typeof endpoint === "function" ? endpoint() : endpoint}`;
}
