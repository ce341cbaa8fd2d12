import { SignUpFormsScene } from "./activation/SignUpFormsScene";
import { ChooseRolesScene } from "./application/ChooseRolesScene";
import { GigOnboardingAddReferenceScene } from "./application/GigOnboardingAddReferenceScene";
import { PersonalInfoScene } from "./application/PersonalInfoScene";
import { ReferencesScene } from "./application/ReferencesScene";
import { WorkHistoryScene } from "./application/WorkHistoryScene";
import { BookLoginScene } from "./business/login/BookLoginScene";
import { SignUpOrgScene } from "./business/signUp/SignUpOrgScene";
import { SignUpUserScene } from "./business/signUp/SignUpUserScene";
import { SignUpScene } from "./classic/SignUpScene";
import { EditProfileAccountScene } from "./person/EditProfileAccountScene";
import { PhoneVerificationScene } from "./phone/PhoneVerificationScene";
import { ForgetPasswordScene } from "./reset/ForgetPasswordScene";
import { ResetPasswordScene } from "./reset/ResetPasswordScene";
import { VerifyPhoneScene } from "./reset/VerifyPhoneScene";
import { EditGigPreferencesScene } from "./roles/EditGigPreferencesScene";
import { ApplicationInReviewScene } from "./status/ApplicationInReviewScene";
import { SignUpEditProfileScene } from "./status/SignUpEditProfileScene";
import { AccountCreationStep } from "./worker/corvane/AccountCreationStep";
import { AddConnectionsStep } from "./worker/corvane/AddConnectionsStep";
import { AddWorkHistoryStep } from "./worker/corvane/AddWorkHistoryStep";
import { ConnectionsResultsStep } from "./worker/corvane/ConnectionsResultsStep";
import { UploadProfilePicStep } from "./worker/corvane/UploadProfilePicStep";
import { WorkLoginScene } from "./worker/login/WorkLoginScene";

/**
 * Signing in, signing up and applying, in both apps. `signedOut.ts` names their first screens.
 *
 * A worker signs up in one of three ways: `worker/corvane` is the short one, a screen for each step.
 * `classic` is the long one, a wizard on a single screen. Both end at `status`, where applicants wait.
 * Whoever gets into the app before they are approved applies there, in `application`.
 */
export const onboarding = {
  AccountCreationStep: () => AccountCreationStep,
  PhoneVerificationScene: () => PhoneVerificationScene,
  AddWorkHistoryStep: () => AddWorkHistoryStep,
  UploadProfilePicStep: () => UploadProfilePicStep,
  AddConnectionsStep: () => AddConnectionsStep,
  ConnectionsResultsStep: () => ConnectionsResultsStep,
  SignUpScene: () => SignUpScene,
  WorkLoginScene: () => WorkLoginScene,
  ForgetPasswordScene: () => ForgetPasswordScene,
  ResetPasswordScene: () => ResetPasswordScene,
  VerifyPhoneScene: () => VerifyPhoneScene,
  SignUpEditProfileScene: () => SignUpEditProfileScene,
  EditProfileAccountScene: () => EditProfileAccountScene,
  EditGigPreferencesScene: () => EditGigPreferencesScene,
  PersonalInfoScene: () => PersonalInfoScene,
  ChooseRolesScene: () => ChooseRolesScene,
  WorkHistoryScene: () => WorkHistoryScene,
  ReferencesScene: () => ReferencesScene,
  GigOnboardingAddReferenceScene: () => GigOnboardingAddReferenceScene,
  ApplicationInReviewScene: () => ApplicationInReviewScene,
  SignUpFormsScene: () => SignUpFormsScene,
  BookLoginScene: () => BookLoginScene,
  SignUpUserScene: () => SignUpUserScene,
  SignUpOrgScene: () => SignUpOrgScene,
};
