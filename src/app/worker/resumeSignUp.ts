/*
 * Rebuilds the state of an interrupted sign-up and hands back the step that navigates. Stored
 * answers and the page number go into the store first, then the user is fetched and the phone
 * verification experiment is asked for. Navigation is returned rather than done, so the caller can
 * still drop it; everything dispatched before that stays in effect.
 */
import { EXPERIMENT_IDS, EXPERIMENT_OUT_IDS } from "#/domain/constants/experiments";
import { SIGN_UP_STEP } from "#/domain/constants/signUp";
import type { ReferenceView } from "#/domain/profile/references";
import type { ExperienceEntry, SignUpProfile } from "#/domain/records/signUp";
import { goToCorvaneSignUp } from "#/features/onboarding/worker/corvane/goToCorvaneSignUp";
import { fetchMe } from "#/features/onboarding/worker/fetchMe";
import { navigate } from "#/navigation/navigation";
import { deviceLanguage } from "#/platform/device/language";
import { isSuccess } from "#/state/api/call";
import { ANSWER_MAY_TAKE_MS, atMost } from "#/state/atMost";
import type { Dispatch, Thunk } from "#/state/dispatch";
import { ExperimentActions } from "#/state/experiments";
import { getStored } from "#/state/session";
import { WorkerActions } from "#/state/worker/actions";
import { OnboardingActions } from "#/state/worker/onboarding";

/** Goes on with a sign-up on the page where the worker left it. */
export const resumeSignUp =
  (page: number, isShortTrack: boolean): Thunk<Promise<() => void>> =>
  async (dispatch) => {
    // Later pages skip the stored answers. The restore is awaited so that the answers are in the
    // store before the page is set.
    if (page <= SIGN_UP_STEP.USER_REFERENCES) await restoreAnswers(dispatch);
    dispatch(OnboardingActions.setRegistrationPage(page));

    const user = await dispatch(fetchMe());
    const out = EXPERIMENT_OUT_IDS.PHONE_VERIFICATION_ENABLED;
    const { id: userId = "", email = "" } = user ?? {};
    // The wait is bounded, so a slow experiment can't hold up the start for good.
    const phone = await atMost(
      ANSWER_MAY_TAKE_MS,
      dispatch(
        ExperimentActions.getMeExperiment(EXPERIMENT_IDS.PHONE_VERIFICATION, {
          email,
          userId,
          out,
        }),
      ),
    );
    // Anything but a clear yes means no check: no answer in time, a failed call, or a value other
    // than `true`. The result matters on the short track alone.
    const checkPhone = phone !== undefined && isSuccess(phone) && phone.response[out] === true;
    if (user) dispatch(WorkerActions.saveLanguagePreference(deviceLanguage));

    // The order decides. The profile page goes first even for an approved worker, approval comes
    // before either sign-up, and `isShortTrack` picks between the last two.
    return () => {
      if (page === SIGN_UP_STEP.PROFILE) navigate("EditProfile", { fromTutorial: true });
      // The staff can be faster than the worker.
      else if (user?.worker?.approved) navigate("Experiment", { fromSignUp: true });
      else if (isShortTrack) goToCorvaneSignUp(user, { fromScene: "Tutorial" }, checkPhone);
      else navigate("SignUp", { fromTutorial: true });
    };
  };

/**
 * Missing entries are skipped. References are dispatched as one list, experiences one by one and
 * in their stored order, so three stored experiences make three dispatches.
 */
async function restoreAnswers(dispatch: Dispatch) {
  const profile = await getStored<SignUpProfile>("profile");
  const references = await getStored<ReferenceView[]>("references");
  const experiences = await getStored<ExperienceEntry[]>("experiences");
  if (profile) dispatch(OnboardingActions.setProfile(profile));
  if (references) dispatch(OnboardingActions.addReference(references));
  for (const entry of experiences ?? []) dispatch(OnboardingActions.addExperience(entry));
}
