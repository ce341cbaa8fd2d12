import { usePhoneCheck } from "#/features/onboarding/worker/usePhoneCheck";
import { useSignUpTrack } from "#/features/onboarding/worker/useSignUpTrack";
import { navigate } from "#/navigation/navigation";
import { whenIdle } from "#/platform/startUp/whenIdle";
import { useAppDispatch } from "#/state/hooks";
import { getAuthToken, getStored, getUnfinishedSignUp } from "#/state/session";
import { SplashImage } from "../SplashImage";
import { useLeadOn } from "../useLeadOn";
import { restoreUser } from "./restoreUser";
import { resumeSignUp } from "./resumeSignUp";

/** Decides, once at every start, where the worker belongs. */
export function SplashScene() {
  const dispatch = useAppDispatch();
  const findSignUpTrack = useSignUpTrack();
  const findPhoneCheck = usePhoneCheck();

  useLeadOn(async () => {
    const token = await getAuthToken();
    const page = await getUnfinishedSignUp();
    // Each page saves what it asks for, which needs the token.
    if (token && page !== null) {
      return dispatch(resumeSignUp(page, { findSignUpTrack, findPhoneCheck }));
    }

    const isApproved = (await getStored("approved")) === true;
    if (!token || !isApproved || !(await dispatch(restoreUser()))) {
      // The first signed-out screen shows at once. Its buttons find the answer in the store.
      whenIdle().then(findSignUpTrack);
      return () => navigate("Tutorial", { hasToken: token !== null });
    }
    return () => navigate("Experiment");
  });

  return <SplashImage app="work" />;
}
