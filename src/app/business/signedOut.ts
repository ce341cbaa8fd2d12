import { PlainSignIn } from "#/features/onboarding/PlainSignIn";
import type { Stack } from "#/navigation/tree";
import { placeholder } from "../Placeholder";
import { TutorialNavigatorScene } from "../TutorialNavigatorScene";

export const BookTutorialNavigator: Stack = {
  kind: "stack",
  initial: "Tutorial",
  frame: TutorialNavigatorScene,
  routes: {
    Tutorial: PlainSignIn,
    SignUpUser: placeholder("SignUpUserScene"),
    SignUpOrg: placeholder("SignUpOrgScene"),
    Login: placeholder("LoginScene"),
    ForgotPassword: placeholder("ForgetPasswordScene"),
    ResetPassword: placeholder("ResetPasswordScene"),
    WebView: placeholder("WebViewScene"),
    VerifyPhone: placeholder("VerifyPhoneScene"),
  },
};
