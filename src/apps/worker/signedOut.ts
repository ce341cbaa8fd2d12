/*
 * Describes the pages of someone who has yet to sign in or finish signing up, as one stack within
 * another. The outer one starts at the introduction and holds login, password and classic sign-up
 * pages; the inner one holds the steps of the short sign-up and is reached as CorvaneSignUp.
 */
import { CorvaneIntroductionScene } from "#/features/onboarding/worker/introduction/CorvaneIntroductionScene";
import { createModalTransitionConfig } from "#/navigation/transitions";
import type { Stack } from "#/navigation/tree";
import { onboarding, profile } from "../scenes/scenes";
import { TutorialNavigatorScene } from "../TutorialNavigatorScene";

/** The short sign-up. */
const CorvaneSignUpNavigator: Stack = {
  kind: "stack",
  initial: "AccountCreation",
  opensAlone: true,
  noSwipeBack: "all",
  transition: createModalTransitionConfig(["MemberExperience"], ["AddWorkHistory"]),
  routes: {
    AccountCreation: onboarding.AccountCreationStep,
    PhoneVerification: onboarding.PhoneVerificationScene,
    AddWorkHistory: onboarding.AddWorkHistoryStep,
    UploadProfilePic: onboarding.UploadProfilePicStep,
    MemberExperience: profile.MemberExperienceScene,
    WorkHistory: onboarding.WorkHistoryScene,
    AddConnections: onboarding.AddConnectionsStep,
    ConnectionsResults: onboarding.ConnectionsResultsStep,
  },
};

/**
 * SignUp and EditProfile are also named by resumeSignUp, which navigates to them when a sign-up
 * goes on, so a route renamed here must be renamed there. Swiping back is off on both.
 */
export const WorkTutorialNavigator: Stack = {
  kind: "stack",
  initial: "Tutorial",
  frame: () => TutorialNavigatorScene,
  noSwipeBack: ["SignUp", "CorvaneSignUp", "EditProfile"],
  transition: createModalTransitionConfig(
    ["AddJob", "AddReference"],
    ["EditProfile", "SignUp", "CorvaneSignUp"],
  ),
  routes: {
    // The switch in the routes has a Tutorial as well, which is this whole stack. This one is its
    // first page.
    Tutorial: () => CorvaneIntroductionScene,
    SignUp: onboarding.SignUpScene,
    CorvaneSignUp: CorvaneSignUpNavigator,
    Login: onboarding.WorkLoginScene,
    ForgotPassword: onboarding.ForgetPasswordScene,
    ResetPassword: onboarding.ResetPasswordScene,
    WebView: profile.WebViewScene,
    VerifyPhone: onboarding.VerifyPhoneScene,
    EditProfile: onboarding.SignUpEditProfileScene,
    EditProfileAccount: onboarding.EditProfileAccountScene,
    AddJob: profile.AddJobScene,
    AddReference: profile.AddReferenceScene,
    EditPreferences: onboarding.EditGigPreferencesScene,
  },
};
