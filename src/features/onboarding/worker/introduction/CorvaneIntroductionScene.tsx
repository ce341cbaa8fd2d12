/*
 * Connects the first onboarding screen to sessions, navigation and analytics, and leaves all
 * drawing to CorvaneIntroductionView. A worker moves on from here through a stored session, a
 * provider sign-in, the email sign-up, the login or a reset link. Provider sign-in and sign-up
 * keep separate busy states, which reach the view merged into one flag.
 */
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import type { Provider } from "#/platform/socialSignIn/types";
import { useLinks } from "#/shared/session/useLinks";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { WorkerActions } from "#/state/worker/actions";
import { useAct } from "#/ui/hooks/useAct";
import { useBusy } from "#/ui/hooks/useBusy";
import { useNewSession } from "../../useNewSession";
import { goToCorvaneSignUp } from "../corvane/goToCorvaneSignUp";
import { useSignUpTrack } from "../useSignUpTrack";
import { useWayOn } from "../useWayOn";
import { askProvider } from "./askProvider";
import { CorvaneIntroductionView } from "./CorvaneIntroductionView";
import { corvaneIntroductionAnalytics } from "./corvaneIntroductionAnalytics";
import { useReferral } from "./useReferral";
import { useStoredSession } from "./useStoredSession";

/** What a signed-out worker sees first. */
export function CorvaneIntroductionScene() {
  const dispatch = useAppDispatch();
  const user = useWorkerState(ownUser);
  const phoneVerification = useWorkerState(({ me }) => me.experiments.PhoneVerification);
  const { isOnTop } = useScreen("Tutorial");
  const isRestoring = useStoredSession();
  const inNewSession = useNewSession();
  const findWayOn = useWayOn("Tutorial");

  const takeReferral = useReferral();
  // Gives false for any link but a reset that carries c, so a reset link without its c opens
  // nothing here.
  useLinks(({ key, query }) => {
    if (key !== "reset" || !query.c) return false;
    navigate("ResetPassword", { c: query.c });
  }, takeReferral);

  async function signInWith(provider: Provider) {
    const token = await askProvider(provider);
    if (!token) return null;
    // The provider is asked before this, so a worker who turns back there never starts a new
    // session.
    const result = await inNewSession(() => dispatch(WorkerActions.socialLogin(provider, token)));
    const accepted = isSuccess(result) && result.response.entities.user?.[result.response.result];
    // The way on is itself a function, called as soon as it is found.
    if (accepted) (await findWayOn(accepted))();
    return result;
  }
  const socialSignIn = useAct(signInWith, () => {});

  const signUp = useBusy<true>();
  const findSignUpTrack = useSignUpTrack();
  async function goToSignUpSteps() {
    const isShortTrack = await findSignUpTrack();
    // Finding the track takes time. A worker who went elsewhere meanwhile is not pulled into the
    // sign-up, and no click is tracked.
    if (!isOnTop()) return;
    if (isShortTrack) {
      // Anything but an explicit true, such as an experiment that is undefined, means no phone
      // check.
      const checkPhone = phoneVerification?.phoneVerificationEnabled === true;
      goToCorvaneSignUp(user, { fromScene: "Tutorial" }, checkPhone);
    } else {
      navigate("SignUp", { fromLogin: true });
    }
    corvaneIntroductionAnalytics.onSignUpClick();
  }

  return (
    <CorvaneIntroductionView
      isRestoring={isRestoring}
      isBusy={socialSignIn.isBusy || signUp.busy !== null}
      goToSignUpSteps={() => signUp.run(true, goToSignUpSteps)}
      signInWith={socialSignIn.run}
      login={() => navigate("Login")}
    />
  );
}
