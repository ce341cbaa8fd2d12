import { useEffect, useRef, useState } from "react";
import { alert } from "#/platform/alert";
import { type ApiResult, type ApiSuccessAction, isSuccess } from "#/state/api/call";
import { describeFailure } from "#/state/api/exchange";

/**
 * Every press that writes goes through here. It is busy until the answer and ignores further presses,
 * goes on only after success, and tells a failure in the server's own words, so that the user can try
 * again with everything still in place.
 *
 *     const signIn = useAct(() => dispatch(login(email, password)), () => navigate("Home"));
 *     <Button isBusy={signIn.isBusy} onPress={signIn.run} />
 */
export function useAct<Response, Payload>(
  act: () => Promise<ApiResult<Response, Payload>>,
  goOn: (result: ApiSuccessAction<Response, Payload>) => void,
) {
  const [isBusy, setIsBusy] = useState(false);
  const isRunning = useRef(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  async function run() {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    const result = await act().catch((reason) => ({ type: "", ...describeFailure(reason) }));
    isRunning.current = false;
    setIsBusy(false);
    if (!isSuccess(result)) {
      if (!result.isOutlived) alert("Whoops!", result.error);
    } else if (isOpen.current) {
      // Otherwise the user has left, and a late answer must not lead them away from elsewhere.
      goOn(result);
    }
  }

  return { isBusy, run };
}
