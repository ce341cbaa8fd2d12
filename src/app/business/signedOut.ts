/*
 * Lists the scenes a business can reach before signing in, starting from Tutorial.
 */
import { onboarding } from "#/features/onboarding/scenes";
import { profile } from "#/features/profile/scenes";
import type { Stack } from "#/navigation/tree";
import { TutorialNavigatorScene } from "../TutorialNavigatorScene";

/**
 * TutorialNavigatorScene counts the open scenes: Tutorial alone fills the whole screen, and a
 * scene opened over it gets the safe area at top and bottom.
 */
export const BookTutorialNavigator: Stack = {
  kind: "stack",
  initial: "Tutorial",
  frame: TutorialNavigatorScene,
  routes: {
    Tutorial: onboarding.TutorialScene,
    SignUpUser: onboarding.SignUpUserScene,
    SignUpOrg: onboarding.SignUpOrgScene,
    Login: onboarding.BookLoginScene,
    ForgotPassword: onboarding.ForgetPasswordScene,
    ResetPassword: onboarding.ResetPasswordScene,
    WebView: profile.WebViewScene,
    VerifyPhone: onboarding.VerifyPhoneScene,
  },
};
