import {
  type ApiFailureAction,
  type ApiResult,
  type ApiSuccessAction,
  isSuccess,
} from "#/state/api/call";
import { describeFailure } from "#/state/api/exchange";
import { currentReader, openNext } from "../dialogs/dialogs";
import { notifyFailure } from "../dialogs/notify";
import type { News } from "../dialogs/options";
import { useBusy } from "./useBusy";
import { useIsOpen } from "./useIsOpen";

type GoOn<Response, Payload> = (result: ApiSuccessAction<Response, Payload>) => void;

type Telling<Response, Payload> = {
  news: (result: ApiSuccessAction<Response, Payload>, isOpen: boolean) => News | null;
  goOn?: GoOn<Response, Payload>;
};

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
 *
 * `goOn` is skipped once the user has left the screen: a late answer must not take them away from where they
 * are. What they must hear of a success is `news`: it finds them anywhere, and `goOn` follows once it is read.
 *
 *     const save = useAct(send, {
 *       news: () => ({ title: "Success!", subTitle: "Your profile has been updated", positiveText: "OK" }),
 *       goOn: goBack,
 *     });
 *
 * Where the screen has a window of its own for it, there is no news while it `isOpen`.
 */
export function useAct<Response, Payload, Args extends unknown[] = []>(
  act: (...args: Args) => Promise<ApiResult<Response, Payload> | null>,
  then: GoOn<Response, Payload> | Telling<Response, Payload>,
  tell: (error: string, failure: ApiFailureAction) => void = notifyFailure,
) {
  const acting = useBusy<true>();
  const isOpen = useIsOpen();

  async function run(...args: Args) {
    const reader = currentReader();
    const result = await acting.run(true, () =>
      act(...args).catch((reason) => ({ type: "", ...describeFailure(reason) })),
    );
    if (!result) return;
    // The next person on this phone must not read what the last one has done.
    const isSameReader = reader === currentReader();
    if (!isSuccess(result)) {
      if (!result.isOutlived && isSameReader) tell(result.error, result);
      return;
    }
    const { news, goOn } = typeof then === "function" ? { goOn: then } : then;
    const leadOn = () => {
      if (isOpen.current) goOn?.(result);
    };
    const told = isSameReader ? news?.(result, isOpen.current) : null;
    if (told) openNext(told, { onClosed: leadOn });
    else leadOn();
  }

  return { isBusy: acting.busy !== null, run };
}
