/*
 * Maps the steps of a provider sign-in, and the press on sign-up, to tracking events.
 */
import { track } from "#/analytics/isMobile";
import type { Provider } from "#/platform/socialSignIn/types";

/**
 * All are optional, and askProvider calls them with ?., so a step without a handler passes
 * untracked.
 */
type SignInEvents = {
  onPress?: () => void;
  onAccount?: (facts: object) => void;
  /** The user turned back. */
  onCancel?: () => void;
  onMissingToken?: () => void;
  onFailure?: (failure: unknown) => void;
};

/** Each provider has events of its own. */
const signIn: Record<Provider, SignInEvents> = {
  facebook: {
    onAccount: (facts) => track("onboardingFbAuthSuccessed", { fbUser: JSON.stringify(facts) }),
    onMissingToken: () => track("onboardingFbAuthFailed"),
    // Whatever was thrown arrives here, so String also copes with values that aren't an Error.
    onFailure: (failure) => track("onboardingFbAuthFailedOrCancelled", { error: String(failure) }),
  },
  apple: { onPress: () => track("onboardingAppleAuthPressed") },
  google: {
    onAccount: (facts) =>
      track("onboardingGoogleAuthSuccessed", { googleUser: JSON.stringify(facts) }),
    // Sent when the sign-in ends without an account.
    onCancel: () => track("onboardingGoogleAuthFailed"),
  },
};

export const corvaneIntroductionAnalytics = {
  signIn,
  onSignUpClick: () => track("onSignUpClicked"),
};
