import type { Location } from "./organization";

/** A full-time opening. */
export type Position = {
  id: number;
  name: string;
  role: number;
  location?: Location | null;
  compensationAmountMin?: number | null;
  compensationAmountMax?: number | null;
  /** "yearly", else by the hour. */
  compensationTimeFrame?: string | null;
  /** In cents per hour. */
  compensationTips?: number | null;
  /** A range of hours a week, such as "hours_11_to_20". */
  expectedHours?: string | null;
  seasonal?: boolean | null;
  description?: string | null;
  mealFree?: boolean | null;
  mealDiscount?: boolean | null;
  /** The server sends one or the other. */
  healthInsurance?: boolean | null;
  health?: boolean | null;
  _401k?: boolean | null;
  pto?: boolean | null;
  contact?: InterviewContact | null;
  externalPostingUrl?: string | null;
  /** The times that can be booked. */
  availableInterviews?: InterviewSlot[] | null;
  /** "monday", from "17:00" to "22:30". */
  positionRequiredShifts?: { id: number; day: string; startTime: string; endTime: string }[] | null;
};

export type InterviewSlot = { id: number; startsAt: string; endsAt: string };

/** Whom one meets there. */
export type InterviewContact = {
  id: number;
  firstName: string;
  lastName: string;
  photoUrl?: string | null;
};

/** In which list a job stands: as an opening, or as an interview for it. */
export type HiringStage = "POSITION_OPEN" | "INTERVIEW_UPCOMING" | "INTERVIEW_PAST";

export type Interview = {
  id: number;
  startsAt: string;
  endsAt: string;
  status: string;
  active?: boolean | null;
  confirmedAt?: string | null;
  clockedInAt?: string | null;
  clockedOutAt?: string | null;
  position?: Position | null;
  location?: Location | null;
  interviewLocation?: string | null;
  contact?: InterviewContact | null;
  /** Null while the worker still owes a review. */
  candidateReviewedAt?: string | null;
};
