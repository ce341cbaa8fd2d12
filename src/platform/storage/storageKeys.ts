/** Everything the apps keep on the device. */
export type StorageKey =
  // The session
  | "token"
  | "login"
  | "user"
  | "approved"
  // Whether the worker's home had this tab
  | "hasNetworkTab"
  | "impersonationDetails"
  | "rolesOrder"
  // The answers of an unfinished sign-up, and whether it is the short one
  | "signUpTrack"
  | "registrationPage"
  | "profile"
  | "experiences"
  | "references"
  // Whether the servers may have the address book: "agreed", "declined", or "true" once they do
  | "contactsUploaded"
  | "signDocsAttributes"
  // "inReview" once somebody has applied in the gigs tab
  | "applicationStatus"
  // When which reference was reminded
  | "sentReferences"
  // When the address book was uploaded, in Unix seconds
  | "connectionsContactsLastUploadedAt"
  // When the camera was opened, and the size of the photo, until there is one
  | "cameraOpenedAt"
  // Where the worker was last
  | "location"
  // What the user said when asked to rate the app
  | "ratings"
  // The gigs whose earnings the worker has looked at
  | "seenEarningRecordShiftIds"
  // The gigs of which nobody knows whether this worker has them
  | "doubtfulGigs"
  // In which order the worker's workplaces stand
  | "workplaces_filter"
  // The list of offers
  | "offers_filter"
  | "positions_filter"
  | "is_exlusivity_modal_seen"
  // The location of the last order
  | "lastBookedLocation"
  // Whether the business was shown where to book
  | "first_shift_overlay"
  // Whether the referral that led to this install has opened the sign-up
  | "referralFollowed"
  // Whether the servers may still send this phone what is for its last user
  | "getsOldPushes";

/** Encrypted on the device. The second holds a social security number. */
export const SECRETS: readonly StorageKey[] = ["token", "signDocsAttributes"];

/**
 * A sign-out leaves them. They belong to the installed app and not to who is signed in, but for the doubtful
 * gigs: those wait for their worker, until another one accepts a gig here.
 */
export const LASTING: readonly StorageKey[] = [
  "referralFollowed",
  "first_shift_overlay",
  "getsOldPushes",
  "doubtfulGigs",
];
