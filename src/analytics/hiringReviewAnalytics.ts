import { screen, track } from "./isMobile";

type Review = {
  interviewId: number;
  completed: boolean;
  positive?: boolean;
  /** How long the text is. What it says is between the worker and the server. */
  freeFormText: number;
  succeeded: boolean;
};

export const hiringReviewAnalytics = {
  hiringReviewScene: (interviewId: number, reviewStep: number) =>
    screen("HIRING Review Scene", { interviewId, reviewStep }),
  reviewSubmitted: (review: Review) => track("HIRING Review Submitted", review),
};
