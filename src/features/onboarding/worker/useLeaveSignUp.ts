import { useStore } from "react-redux";
import { navigate } from "#/navigation/navigation";
import { useAppDispatch } from "#/state/hooks";
import { startNewSession } from "#/state/session";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";
import { useBusy } from "#/ui/hooks/useBusy";
import { useEndSession } from "../useNewSession";

/**
 * Turns back from a sign-up to the first screen. The next person on this phone must not go on with this
 * account, nor with one whose creation is still under way. What led them here stays.
 */
export function useLeaveSignUp() {
  const dispatch = useAppDispatch();
  const store = useStore<WorkerAppState>();
  const endSession = useEndSession();
  const leaving = useBusy<true>();
  return {
    isLeaving: leaving.busy !== null,
    leave: () =>
      leaving.run(true, async () => {
        const { onboarding } = store.getState();
        startNewSession();
        await endSession();
        dispatch(WorkerActions.clearOnBoardingData());
        dispatch(WorkerActions.setRecruiticsUrlParams(onboarding.recruiticsUrlParams));
        navigate("Tutorial");
      }),
  };
}
