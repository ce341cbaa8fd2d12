/*
 * Keeps positions, interviews and reviews in separate lists, where `userId` ties an interview to
 * its user.
 */
import type { Interview, Position } from "#/domain/records/hiring";
import type { InterviewReviewBody } from "#/state/worker/hiring";

/** Full-time jobs. */
export type Hiring = {
  positions: Position[];
  interviews: (Interview & { userId: number })[];
  reviews: InterviewReviewBody[];
};
