/** Page size of the worker's offer list. */
export const OFFERS_LIMIT = 20;

/** Suggested gigs go to a Pro with this many worked shifts, and start this many hours from now. */
export const SUGGESTED_GIGS_SHIFT_COUNT_CUTOFF = 5;
export const SUGGESTED_GIGS_STARTS_AT_OR_AFTER_HOURS = 2;

/** A Pro can start a gig this many minutes before it begins. */
export const CLOCK_IN_LEAD_MINUTES = 10;

/** Who may take a shift; null means every Pro. */
export const SHIFT_EXCLUSIVITY_TYPE = {
  MY_FAVORITES_ONLY: 1,
  MY_FAVORITES_AND_PAST_PROS_ONLY: 2,
} as const;

/** The same choice on the booking form. */
export const SHIFT_EXCLUSIVITY_OPTION = {
  MY_FAVORITES_FIRST: "favoritesPreferred",
  MY_FAVORITES_ONLY: "favorites",
  MY_FAVORITES_AND_PAST_PROS_ONLY: "favoritesAndPastPros",
} as const;

/** Independent contractor or employee; contractor where a shift names neither. */
export const EMPLOYMENT_TYPE = { _1099: 10, W2: 20 } as const;

export const OVERTIME_TYPE = {
  OVERTIME_RATE: "OVERTIME_RATE",
  DOUBLETIME_RATE: "DOUBLETIME_RATE",
} as const;

/** The special layouts of the dialog host. */
export const modalDialogType = {
  CANCELLATION_WARNING: "CANCELLATION_WARNING",
  OPTIONS_DIALOG: "OPTIONS_DIALOG",
} as const;

/** The warnings before a Pro cancels. */
export const strikeCancellationType = {
  SAME_DAY: "SAME_DAY",
  HOURS_72: "HOURS_72",
  HOURS_2: "HOURS_2",
} as const;

/** Which acceptance and cancellation warnings a Pro's group sees. */
export const NCNS_EXPERIMENT_GROUP = {
  ALL_MODALS: 1,
  SHIFT_CANCELLATION_MODALS: 2,
  SHIFT_ACCEPTANCE_MODALS: 3,
  CONTROL: 4,
} as const;

export const GIG_CONFIRMED_MODAL_TYPE = {
  gigAcceptSuccess: "postAccept",
  gigAcceptFailure: "postFailedAccept",
  gigRatedPositively: "postPositiveRating",
} as const;

/** No request names them yet. */
export const availabilityType = {
  NOT_AVAILABLE: "NOT_AVAILABLE",
  ALL_HOURS: "ALL_HOURS",
  /** 6AM to 12PM. */
  MORNING: "MORNING",
  /** 12PM to 6PM. */
  AFTERNOON: "AFTERNOON",
  /** 6PM to 12AM. */
  EVENING: "EVENING",
  /** 12AM to 6AM. */
  LATE_NIGHT: "LATE_NIGHT",
} as const;

/** The most characters of a review. */
export const REVIEW_COMMENT_MAX_LENGTH = 120;
