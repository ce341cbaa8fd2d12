import { navigate } from "#/navigation/navigation";
import { useAppDispatch } from "#/state/hooks";
import { startNewSession } from "#/state/session";
import { WorkerActions } from "#/state/worker/actions";
import { useBusy } from "#/ui/hooks/useBusy";
import { useEndSession } from "../useNewSession";

/**
 * Turns back from a sign-up to the first screen. The next person on this phone must not go on with this
 * account, nor with one whose creation is still under way.
 */
export function useLeaveSignUp() {
  const dispatch = useAppDispatch();
  const endSession = useEndSession();
  const leaving = useBusy<true>();
  return {
    isLeaving: leaving.busy !== null,
    leave: () =>
      leaving.run(true, async () => {
        startNewSession();
        await endSession();
        dispatch(WorkerActions.clearOnBoardingData());
        navigate("Tutorial");
      }),
  };
}
