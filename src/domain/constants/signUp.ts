/** The pages of the classic sign-up. */
export const SIGN_UP_STEP = {
  BASIC: 0,
  VERIFY_PHONE: 1,
  ADDRESS: 2,
  DESIRED_ROLES: 3,
  WORK_HISTORY: 4,
  USER_REFERENCES: 5,
  PROFILE: 6,
} as const;

/** The steps of the short sign-up track: names of their routes, in order. */
export const CORVANE_SIGN_UP_ORDERED_STEPS = [
  "AccountCreation",
  "AddWorkHistory",
  "UploadProfilePic",
  "AddConnections",
] as const;

/** Phone verification stands before whichever step comes next, so it counts as the first. */
export const CORVANE_SIGN_UP_STEPS_MAP = {
  PhoneVerification: 0,
  AccountCreation: 0,
  AddWorkHistory: 1,
  UploadProfilePic: 2,
  AddConnections: 3,
} as const;

/** Where the track leads; opening either is not tagged for session recording. */
export const CORVANE_HOME_GIG_ONBOARDING = "Experiment";
/** The track doesn't lead there yet. */
export const CORVANE_HOME_FEED = "HomeFeed";

/** Where the editor of one's jobs was opened. */
export const MEMBER_EXPERIENCE_CONTEXT = {
  CORVANE_ONBOARDING: "corvane_onboarding",
  GIG_ONBOARDING: "gig_onboarding",
  MEMBER_PROFILE: "profile",
} as const;

export type MemberExperienceContext =
  (typeof MEMBER_EXPERIENCE_CONTEXT)[keyof typeof MEMBER_EXPERIENCE_CONTEXT];

/** Why the staff returned an application. */
export const ArchiveStatus = {
  InsufficientExperience: 10,
  BadReference: 20,
  OutOfService: 150,
  Waitlist: 180,
  NameUpdateRequired: 190,
  ProfilePictureUpdateRequired: 200,
  ApplicationPaused: 230,
  ApplicationDeclined: 240,
} as const;
