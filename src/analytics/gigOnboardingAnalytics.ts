/*
 * Reports the application inside the gigs tab, with each event and screen name beginning "GIG
 * ONBOARDING ". The functions come from withPrefix, which passes them on to isMobile, so each
 * report is also marked as mobile.
 */
import { withPrefix } from "./withPrefix";

const { screen, track, roleEvents } = withPrefix("GIG ONBOARDING ");

type Reference = { workHistoryId: number; isSupervisor: boolean; isCoworker: boolean };

/** The application inside the gigs tab. */
export const gigOnboardingAnalytics = {
  personalInfo: () => screen("Personal Info Scene"),
  roles: () => screen("Roles Scene"),
  workHistory: () => screen("Work History Scene"),
  experienceEdit: () => screen("Experience Edit Scene"),
  experienceAdd: () => screen("Experience Add Scene"),
  referenceSummary: () => screen("Reference Summary Scene"),
  referenceAdd: () => screen("Reference Add Scene"),
  applicationInReview: () => screen("Application In Review Scene"),

  ...roleEvents,
  // Picks the three fields by name, so other fields of a wider object handed in are not reported.
  referenceAdded: ({ workHistoryId, isSupervisor, isCoworker }: Reference) =>
    track("Reference Added", { workHistoryId, isSupervisor, isCoworker }),
  /** Who was texted, and what, is nobody else's business. */
  smsToReferenceSent: (referenceId: number) => track("SMS to Reference Sent", { referenceId }),
};
