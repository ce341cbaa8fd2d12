/*
 * Describes the screens a worker can reach before signing in, as nested stacks. The outer stack
 * opens on `Tutorial`, and the short sign-up is a stack of its own mounted as its `CorvaneSignUp`
 * route. Navigation elsewhere refers to these routes by name: `SplashScene` goes to `Tutorial`,
 * `resumeSignUp` to `EditProfile` or `SignUp`, so renaming a key means changing those calls too.
 */
import { PlainSignIn } from "#/features/onboarding/PlainSignIn";
import { createModalTransitionConfig } from "#/navigation/transitions";
import type { Stack } from "#/navigation/tree";
import { placeholder } from "../Placeholder";
import { TutorialNavigatorScene } from "../TutorialNavigatorScene";

/** The short sign-up. */
const CorvaneSignUpNavigator: Stack = {
  kind: "stack",
  initial: "AccountCreation",
  noSwipeBack: "all",
  transition: createModalTransitionConfig(["MemberExperience"], ["AddWorkHistory"]),
  routes: {
    AccountCreation: placeholder("AccountCreationStep"),
    PhoneVerification: placeholder("PhoneVerificationScene"),
    AddWorkHistory: placeholder("AddWorkHistoryStep"),
    UploadProfilePic: placeholder("UploadProfilePicStep"),
    MemberExperience: placeholder("MemberExperienceScene"),
    WorkHistory: placeholder("WorkHistoryScene"),
    AddConnections: placeholder("AddConnectionsStep"),
    ConnectionsResults: placeholder("ConnectionsResultsStep"),
  },
};

/**
 * Swiping back is switched off on the three routes that carry a sign-up. The inner stack sets
 * "all" for its own screens, since naming `CorvaneSignUp` here speaks of the route that holds it.
 */
export const WorkTutorialNavigator: Stack = {
  kind: "stack",
  initial: "Tutorial",
  frame: TutorialNavigatorScene,
  noSwipeBack: ["SignUp", "CorvaneSignUp", "EditProfile"],
  transition: createModalTransitionConfig(
    ["AddJob", "AddReference"],
    ["EditProfile", "SignUp", "CorvaneSignUp"],
  ),
  routes: {
    Tutorial: PlainSignIn,
    SignUp: placeholder("SignUpScene"),
    CorvaneSignUp: CorvaneSignUpNavigator,
    Login: placeholder("LoginScene"),
    ForgotPassword: placeholder("ForgetPasswordScene"),
    ResetPassword: placeholder("ResetPasswordScene"),
    WebView: placeholder("WebViewScene"),
    VerifyPhone: placeholder("VerifyPhoneScene"),
    EditProfile: placeholder("SignUpEditProfileScene"),
    EditProfileAccount: placeholder("EditProfileAccountScene"),
    AddJob: placeholder("AddJobScene"),
    AddReference: placeholder("AddReferenceScene"),
    EditPreferences: placeholder("EditGigPreferencesScene"),
  },
};
