import { placeholder } from "#/ui/Placeholder";
import { PlainSignIn } from "./PlainSignIn";
import { ForgetPasswordScene } from "./reset/ForgetPasswordScene";
import { ResetPasswordScene } from "./reset/ResetPasswordScene";
import { VerifyPhoneScene } from "./reset/VerifyPhoneScene";
import { CorvaneIntroductionScene } from "./worker/introduction/CorvaneIntroductionScene";
import { LoginScene } from "./worker/login/LoginScene";

/** Signing in, signing up and applying, in both apps. */
export const onboarding = {
  CorvaneIntroductionScene: () => CorvaneIntroductionScene,
  TutorialScene: () => PlainSignIn,
  AccountCreationStep: placeholder("AccountCreationStep"),
  PhoneVerificationScene: placeholder("PhoneVerificationScene"),
  AddWorkHistoryStep: placeholder("AddWorkHistoryStep"),
  UploadProfilePicStep: placeholder("UploadProfilePicStep"),
  AddConnectionsStep: placeholder("AddConnectionsStep"),
  ConnectionsResultsStep: placeholder("ConnectionsResultsStep"),
  SignUpScene: placeholder("SignUpScene"),
  WorkLoginScene: () => LoginScene,
  ForgetPasswordScene: () => ForgetPasswordScene,
  ResetPasswordScene: () => ResetPasswordScene,
  VerifyPhoneScene: () => VerifyPhoneScene,
  SignUpEditProfileScene: placeholder("SignUpEditProfileScene"),
  EditProfileAccountScene: placeholder("EditProfileAccountScene"),
  EditGigPreferencesScene: placeholder("EditGigPreferencesScene"),
  GigsEntryScene: placeholder("GigsEntryScene"),
  PersonalInfoScene: placeholder("PersonalInfoScene"),
  ChooseRolesScene: placeholder("ChooseRolesScene"),
  WorkHistoryScene: placeholder("WorkHistoryScene"),
  ReferencesScene: placeholder("ReferencesScene"),
  GigOnboardingAddReferenceScene: placeholder("GigOnboardingAddReferenceScene"),
  ApplicationInReviewScene: placeholder("ApplicationInReviewScene"),
  SignUpFormsScene: placeholder("SignUpFormsScene"),
  BookLoginScene: placeholder("BookLoginScene"),
  SignUpUserScene: placeholder("SignUpUserScene"),
  SignUpOrgScene: placeholder("SignUpOrgScene"),
};
