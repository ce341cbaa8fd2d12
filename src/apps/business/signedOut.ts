/*
 * Lists the screens for somebody who isn't signed in to the business app, starting at Tutorial and
 * framed by TutorialNavigatorScene.
 */
import { TutorialScene } from "#/features/onboarding/business/entry/TutorialScene";
import type { Stack } from "#/navigation/tree";
import { onboarding, profile } from "../scenes/scenes";
import { TutorialNavigatorScene } from "../TutorialNavigatorScene";

export const BookTutorialNavigator: Stack = {
  kind: "stack",
  initial: "Tutorial",
  frame: () => TutorialNavigatorScene,
  routes: {
    // Wrapped, like the frame above, in a function that returns the component instead of being the
    // component itself.
    Tutorial: () => TutorialScene,
    SignUpUser: onboarding.SignUpUserScene,
    SignUpOrg: onboarding.SignUpOrgScene,
    Login: onboarding.BookLoginScene,
    ForgotPassword: onboarding.ForgetPasswordScene,
    ResetPassword: onboarding.ResetPasswordScene,
    WebView: profile.WebViewScene,
    VerifyPhone: onboarding.VerifyPhoneScene,
  },
};
