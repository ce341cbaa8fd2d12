import { SIGN_UP_STEP } from "../constants/signUp";
import type { User, Worker } from "../records/user";

/** What is known of somebody who signs up. */
type Applicant = { [Field in keyof User]?: User[Field] | null };

/** Whether the staff let them in: as a Pro, or to apply for full-time jobs. */
export const isAccepted = ({ worker }: Pick<User, "worker">) =>
  Boolean(worker?.approved || worker?.fthEligibility);

/**
 * Whether they get into the app when they sign in: also to be paid for what they worked before their
 * approval was taken away. Whose application was returned applies again first.
 */
export const isAdmitted = ({ worker }: Pick<User, "worker">) =>
  isAccepted({ worker }) || Boolean(worker?.w9Verified && !worker.archivedId);

/** The page of the classic sign-up on which this user goes on. */
export function getOnboardingStep(user: Applicant | null | undefined) {
  const { phone, email, photoUrl, firstName, lastName, worker } = user ?? {};
  if (!phone || !email || !worker) return SIGN_UP_STEP.BASIC;
  const { address, ivDOB }: Worker = worker;
  if (!photoUrl || !firstName || !lastName || !address || !ivDOB) return SIGN_UP_STEP.ADDRESS;
  if (!user?.userRolesDesired?.length) return SIGN_UP_STEP.DESIRED_ROLES;
  if (!user.workHistory?.length) return SIGN_UP_STEP.WORK_HISTORY;
  if (!user.userReferences?.length) return SIGN_UP_STEP.USER_REFERENCES;
  return SIGN_UP_STEP.PROFILE;
}

/**
 * The route on which this user goes on in the short sign-up. An unverified phone is asked about only
 * on the way to another step.
 */
export function getCorvaneSignUpStep(user: Applicant | null | undefined, checkPhone: boolean) {
  const { phone, email, firstName, lastName, workHistory, photoUrl } = user ?? {};
  if (!phone || !email || !firstName || !lastName) return "AccountCreation";
  if (workHistory?.length && photoUrl) return "Experiment";
  if (checkPhone && !user?.phoneVerified) return "PhoneVerification";
  return workHistory?.length ? "UploadProfilePic" : "AddWorkHistory";
}
