/*
 * Reports the steps of the sign-up under names that begin "MEMBER ONBOARDING ". Small builders
 * take a title once, when the module loads, and return the function that is called later; events
 * with data of their own call track or screen directly. Both come from isMobile, so the reports
 * carry its mark.
 */
import { screen, track } from "./isMobile";
import type { SuggestedConnectionsData } from "./suggestedConnections";

const named = (title: string) => `MEMBER ONBOARDING ${title}`;
/**
 * Returns a function without parameters, so whatever a caller passes to it, such as a press event,
 * stays out of the report.
 */
const onScreen = (title: string) => () => screen(named(title));
const onEvent = (title: string) => () => track(named(title));
/**
 * The title is fixed first and the address given at the call: onLink("Privacy Policy Opened")(url)
 * tracks "MEMBER ONBOARDING Privacy Policy Opened" with { url }.
 */
const onLink = (title: string) => (url: string) => track(named(title), { url });

/** The events of the worker's sign-up. */
export const memberOnboardingAnalytics = {
  accountCreation: onScreen("Account Creation Scene"),
  addWorkHistory: onScreen("Add Work History Scene"),
  uploadProfilePic: onScreen("Upload Profile Pic Scene"),
  experienceAdd: onScreen("Experience Create Scene"),
  contactSync: onScreen("Sync Contacts Scene"),
  suggestedConnectionsResultsScene: (shown: SuggestedConnectionsData) =>
    screen(named("Suggested Connections Results Scene"), shown),

  openedOperatorAgreementTermsOfService: onLink(
    "Operator Services Agreement Terms of Service Opened",
  ),
  openedRecruitingAgreementTermsOfService: onLink(
    "Kelvo Recruitment Product Terms of Service Opened",
  ),
  openedPrivacyPolicy: onLink("Privacy Policy Opened"),
  startedEditingAccountCreationFirstName: onEvent("First Name Editing Started"),
  startedEditingAccountCreationLastName: onEvent("Last Name Editing Started"),
  startedEditingAccountCreationEmail: onEvent("Email Editing Started"),
  finishedEditingAccountCreationEmail: onEvent("Email Editing Finished"),
  finishedEditingAccountCreationPassword: onEvent("Password Editing Finished"),
  startedEditingAccountCreationCellPhone: onEvent("Cell Phone Editing Started"),
  finishedEditingAccountCreationCellPhone: onEvent("Cell Phone Editing Finished"),
  // The account goes out whole, so a field added to Account reaches the reports without a change
  // here.
  accountCreated: (account: Account) => track(named("Account Created"), account),

  pickPhotoPressed: onScreen("Pick Photo Pressed"),
  takePhotoPressed: onScreen("Take Photo Pressed"),
  // Takes two plain numbers, unlike the event of the same name in roleEvents, which takes one
  // object.
  experienceRoleAdded: (workHistoryId: number, positionId: number) =>
    track(named("Experience Role Added"), { workHistoryId, positionId }),
  contactSynced: onEvent("Contacts Synced"),
  connectionRequestSent: (sent: ConnectionRequest) => track(named("Connection Request Sent"), sent),
  connectionSuggestionIgnored: (recipientUserId: number) =>
    track(named("Connection Suggestion Ignored"), { recipientUserId }),
};

type Account = {
  performedByUserId: number;
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  referredByCode?: string;
};

type ConnectionRequest = {
  performedByUserId: number;
  recipientUserId: number;
  recipientSuggestionReason: unknown;
  /** Null when the answer got lost. */
  userConnectionRequestId: number | null;
};
