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
  compensationTips?: boolean | null;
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
  contact?: string | null;
  externalPostingUrl?: string | null;
  availableInterviews?: { id: number; startsAt: string; endsAt: string }[] | null;
  positionRequiredShifts?: { id: number; day: string; startTime: string; endTime: string }[] | null;
};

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
  /** Null while the worker still owes a review. */
  candidateReviewedAt?: string | null;
};
