/*
 * Builds the reports for one job with their common ids already filled in, so callers add only what
 * differs, such as an interview id or whether a request succeeded. Building sends nothing: a
 * report goes out when its function is called, as a screen view or as a tracked action.
 */
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import type { InterviewSlot } from "#/domain/records/hiring";

type About = { tempId?: string; positionId?: number; slots: InterviewSlot[] };

/** What is reported of one visit to a job. */
export function positionAnalytics({ tempId, positionId, slots }: About) {
  const about = { tempId, positionId };
  // Holds the slots known when the set was built, so a later list needs a new set.
  const withSlots = { ...about, interviewIds: slots.map(({ id }) => id) };
  // Taken out of their object and called bare, so neither may depend on `this`.
  const { screen, track } = KelvoAnalytics;
  return {
    opening: () => screen("positionDetailsScene", about),
    interview: (interviewId: number) => screen("interviewDetailsScene", { ...about, interviewId }),
    apply: () => track("qvEasyApplyButtonClicked", about),
    posting: (webviewTitle: string, webviewUrl: string) =>
      screen("positionExternalPostingWebview", { ...withSlots, webviewTitle, webviewUrl }),
    chooser: () => screen("hiringInterviewChooseWidget", withSlots),
    selected: (interviewId: number) =>
      track("hiringInterviewSelected", { ...withSlots, interviewId }),
    unavailable: () => screen("hiringInterviewsUnavailableModal", withSlots),
    accepted: (interviewId: number, succeeded: boolean) =>
      track("hiringInterviewAccepted", { ...withSlots, interviewId, succeeded }),
    canceled: (interviewId: number, succeeded: boolean) =>
      track("hiringInterviewCanceled", { ...withSlots, interviewId, succeeded }),
    chat: () => track("hiringChatWithInterviewContactSelected", withSlots),
  };
}
