import { type ApiAction, type ApiResult, isSuccess } from "./api/call";
import { noAnswer } from "./api/exchange";
import type { Thunk } from "./dispatch";

type Request<Response, Payload> =
  ApiAction<Response, Payload> | Thunk<Promise<ApiResult<Response, Payload>>>;

/** Whether something is so on the servers. Undefined if they can't be asked. */
export type Lookup = Thunk<Promise<boolean | undefined>>;

/** Reads something again, and looks whether it is so. */
export const whether =
  <Response>(read: Request<Response, unknown>, isSo: (response: Response) => boolean): Lookup =>
  async (dispatch) => {
    const fresh = await dispatch(read as ApiAction<Response>);
    return isSuccess(fresh) ? isSo(fresh.response) : undefined;
  };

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
 * @param doubt For what would exist twice if it were sent twice, such as an order. Keep a `useRef(false)`
 *   beside the form: while nobody knows what became of the last try, the next one asks before it sends.
 */
export const carryOut =
  <Response, Payload>(
    request: Request<Response, Payload>,
    hasHappened: Lookup,
    doubt: { current: boolean } = { current: false },
  ): Thunk<Promise<ApiResult<Response | undefined, Payload | undefined>>> =>
  async (dispatch) => {
    const done = { type: "CARRIED_OUT_SUCCESS", response: undefined, payload: undefined };
    async function ask() {
      const isDone = await dispatch(hasHappened);
      doubt.current = isDone === undefined;
      return isDone;
    }

    if (doubt.current) {
      const isDone = await ask();
      if (isDone) return done;
      if (isDone === undefined) return { type: "", ...noAnswer() };
    }
    const result = await dispatch(request as ApiAction<Response, Payload>);
    if (isSuccess(result) || result.isOutlived) return result;
    return (await ask()) ? done : result;
  };
