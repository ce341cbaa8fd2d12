import { identifyWith3rdPartyTools } from "#/analytics/identify";
import { SIGN_UP_STEP } from "#/domain/constants/signUp";
import type { User } from "#/domain/records/user";
import { getOnboardingStep, isAdmitted } from "#/domain/signUp/steps";
import { navigate } from "#/navigation/navigation";
import { deviceLanguage } from "#/platform/device/language";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { goToCorvaneSignUp } from "./corvane/goToCorvaneSignUp";
import { usePhoneCheck } from "./usePhoneCheck";
import { useSignUpTrack } from "./useSignUpTrack";

/**
 * Finds out where a worker belongs who has just signed in: home, or on with the sign-up. Returns the
 * function that leads them there, since they may have gone elsewhere meanwhile.
 */
export function useWayOn(fromScene: "Tutorial" | "Login") {
  const dispatch = useAppDispatch();
  const findSignUpTrack = useSignUpTrack();
  const findPhoneCheck = usePhoneCheck();

  return async (user: User): Promise<() => void> => {
    identifyWith3rdPartyTools(user);
    dispatch(WorkerActions.saveLanguagePreference(deviceLanguage));
    if (isAdmitted(user)) return () => navigate("Experiment");

    const { email, id: userId } = user;
    const isShortTrack = await findSignUpTrack();
    const checkPhone = isShortTrack && (await findPhoneCheck({ email, userId }));
    return () => {
      const page = getOnboardingStep(user);
      dispatch(WorkerActions.setRegistrationPage(page));
      if (isShortTrack) return goToCorvaneSignUp(user, { fromScene }, checkPhone);
      // Whoever has applied waits there for the approval.
      if (page === SIGN_UP_STEP.PROFILE) return navigate("EditProfile", {});
      // Without a password, since another service knows who they are.
      const isSocial = fromScene === "Tutorial" && page === SIGN_UP_STEP.BASIC;
      if (isSocial) dispatch(WorkerActions.setProfile({ email, isSocial }));
      navigate("SignUp", { fromLogin: true });
    };
  };
}
