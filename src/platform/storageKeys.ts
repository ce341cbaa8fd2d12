/** What the apps keep on the device. Whoever keeps something new adds its key. */
export type StorageKey =
  // The session
  | "token"
  | "login"
  | "user"
  | "approved"
  | "impersonationDetails"
  // The answers of an unfinished sign-up
  | "registrationPage"
  | "profile"
  | "preference"
  | "experiences"
  | "references"
  | "contactsUploaded"
  | "signDocsAttributes";

/** Encrypted at rest: the session's token, and the answers that hold a social security number. */
export const SECRETS: readonly StorageKey[] = ["token", "signDocsAttributes"];
