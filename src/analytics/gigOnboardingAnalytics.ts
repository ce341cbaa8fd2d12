import * as marked from "./isMobile";

const PREFIX = "GIG ONBOARDING ";

const screen = (name: string) => marked.screen(PREFIX + name);
const track = (event: string, properties?: Record<string, unknown>) =>
  marked.track(PREFIX + event, properties);

type Job = { workHistoryId?: number; positionId?: number | null };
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

  experienceRoleAdded: ({ workHistoryId, positionId }: Job) =>
    track("Experience Role Added", { workHistoryId, positionId }),
  experienceRoleDeleted: ({ workHistoryId }: Job) =>
    track("Experience Role Deleted", { workHistoryId }),
  experienceRoleUpdated: ({ workHistoryId, positionId }: Job) =>
    track("Experience Role Updated", { workHistoryId, positionId }),
  referenceAdded: ({ workHistoryId, isSupervisor, isCoworker }: Reference) =>
    track("Reference Added", { workHistoryId, isSupervisor, isCoworker }),
  /** Who was texted, and what, is nobody else's business. */
  smsToReferenceSent: (referenceId: number) => track("SMS to Reference Sent", { referenceId }),
};
