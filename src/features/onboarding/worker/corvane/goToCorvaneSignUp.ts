/*
 * Finds the step on which a user goes on with the short sign-up and opens it with the params that
 * its frame needs. The early return for the home leaves only real steps for the reports and the
 * step map.
 */
import { memberOnboardingAnalytics } from "#/analytics/memberOnboardingAnalytics";
import { CORVANE_HOME_GIG_ONBOARDING, CORVANE_SIGN_UP_STEPS_MAP } from "#/domain/constants/signUp";
import { getCorvaneSignUpStep } from "#/domain/signUp/steps";
import { navigate } from "#/navigation/navigation";
import type { RouteParams } from "#/navigation/routes";
import { tell } from "#/platform/services/tell";

type StepParams = RouteParams["AccountCreation"];

/** Opens the step of the short sign-up on which this user goes on, or the home after the last. */
export function goToCorvaneSignUp(
  user: Parameters<typeof getCorvaneSignUpStep>[0],
  params: StepParams,
  checkPhone: boolean,
) {
  const step = getCorvaneSignUpStep(user, checkPhone);
  if (step === CORVANE_HOME_GIG_ONBOARDING) return navigate(step);
  if (step === "AccountCreation") memberOnboardingAnalytics.accountCreation();
  if (step === "AddWorkHistory") memberOnboardingAnalytics.addWorkHistory();
  tell("uxcam screen", { name: step });
  // `params` comes last, so a caller's value would replace the step number or the final screen set
  // here.
  navigate(step, {
    currentStep: CORVANE_SIGN_UP_STEPS_MAP[step],
    screenAfterComplete: CORVANE_HOME_GIG_ONBOARDING,
    ...params,
  });
}
