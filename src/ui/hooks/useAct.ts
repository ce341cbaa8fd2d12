import {
  type ApiFailureAction,
  type ApiResult,
  type ApiSuccessAction,
  isSuccess,
} from "#/state/api/call";
import { describeFailure } from "#/state/api/exchange";
import { notifyFailure } from "../dialogs/notify";
import { useBusy } from "./useBusy";
import { useIsOpen } from "./useIsOpen";

/**
 * Use this for every button that changes something. While the request runs, further presses are
 * ignored. After success the screen goes on. A failure is shown in the server's words, and the form
 * stays as it is for another try.
 *
 *     const signIn = useAct(() => dispatch(login(email, password)), () => navigate("Home"));
 *     <Button isBusy={signIn.isBusy} onPress={signIn.run} />
 *
 * `act` does all that belongs to the deed, also what comes before the request: so the form is busy from the
 * press on. A form that has a place for what went wrong passes its own `tell`. `act` gives null when the user
 * turned back.
 */
export function useAct<Response, Payload, Args extends unknown[] = []>(
  act: (...args: Args) => Promise<ApiResult<Response, Payload> | null>,
  goOn: (result: ApiSuccessAction<Response, Payload>) => void,
  tell: (error: string, failure: ApiFailureAction) => void = notifyFailure,
) {
  const acting = useBusy<true>();
  const isOpen = useIsOpen();

  async function run(...args: Args) {
    const result = await acting.run(true, () =>
      act(...args).catch((reason) => ({ type: "", ...describeFailure(reason) })),
    );
    if (!result) return;
    if (!isSuccess(result)) {
      if (!result.isOutlived) tell(result.error, result);
    } else if (isOpen.current) {
      // If the user has left this screen, a late answer must not take them away from where they are.
      goOn(result);
    }
  }

  return { isBusy: acting.busy !== null, run };
}
