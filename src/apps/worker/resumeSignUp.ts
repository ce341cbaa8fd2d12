import { SIGN_UP_STEP } from "#/domain/constants/signUp";
import type { ReferenceView } from "#/domain/profile/references";
import type { ExperienceEntry, SignUpProfile } from "#/domain/records/signUp";
import type { User } from "#/domain/records/user";
import { goToCorvaneSignUp } from "#/features/onboarding/worker/corvane/goToCorvaneSignUp";
import { fetchMe } from "#/features/onboarding/worker/fetchMe";
import { navigate } from "#/navigation/navigation";
import { deviceLanguage } from "#/platform/device/language";
import type { Dispatch, Thunk } from "#/state/dispatch";
import { getStored } from "#/state/session";
import { WorkerActions } from "#/state/worker/actions";
import { OnboardingActions } from "#/state/worker/onboarding";
import { restoreUser } from "./restoreUser";

type Questions = {
  findSignUpTrack: () => Promise<boolean>;
  findPhoneCheck: (worker: { email: string; userId: number }) => Promise<boolean>;
};

/** Goes on with a sign-up on the page where the worker left it. */
export const resumeSignUp =
  (page: number, { findSignUpTrack, findPhoneCheck }: Questions): Thunk<Promise<() => void>> =>
  async (dispatch) => {
    if (page <= SIGN_UP_STEP.USER_REFERENCES) await restoreAnswers(dispatch);
    dispatch(OnboardingActions.setRegistrationPage(page));

    const stored = await dispatch(restoreUser());
    if (page === SIGN_UP_STEP.PROFILE) {
      // That page asks for itself, and shows what is known until then.
      void dispatch(findMe());
      return () => navigate("EditProfile", { fromTutorial: true });
    }

    const { id: userId = 0, email = "" } = stored ?? {};
    const mayBeWorker = page > SIGN_UP_STEP.BASIC || Boolean(stored?.worker);
    const track = findSignUpTrack();
    const [fresh, isShortTrack, checkPhone] = await Promise.all([
      // On the classic track the answer would sign out whoever isn't a worker yet.
      track.then((isShort) => (isShort || mayBeWorker ? dispatch(findMe()) : undefined)),
      track,
      findPhoneCheck({ email, userId }),
    ]);
    const user = fresh ?? stored;
    return () => {
      // The staff can be faster than the worker.
      if (user?.worker?.approved) navigate("Experiment", { fromSignUp: true });
      else if (isShortTrack) goToCorvaneSignUp(user, { fromScene: "Tutorial" }, checkPhone);
      else navigate("SignUp", { fromTutorial: true });
    };
  };

const findMe = (): Thunk<Promise<User | undefined>> => async (dispatch) => {
  const user = await dispatch(fetchMe());
  if (user) dispatch(WorkerActions.saveLanguagePreference(deviceLanguage));
  return user;
};

async function restoreAnswers(dispatch: Dispatch) {
  const profile = await getStored<SignUpProfile>("profile");
  const references = await getStored<ReferenceView[]>("references");
  const experiences = await getStored<ExperienceEntry[]>("experiences");
  if (profile) dispatch(OnboardingActions.setProfile(profile));
  if (references) dispatch(OnboardingActions.addReference(references));
  // Copying fails where no list was stored. Otherwise the next page would.
  if (experiences) dispatch(OnboardingActions.setExperiences([...experiences]));
}
