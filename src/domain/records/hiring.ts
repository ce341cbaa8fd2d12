import type { Location } from "./organization";

/** A full-time opening. */
export type Position = {
  id: number;
  name: string;
  role: number;
  location?: Location;
  compensationAmountMin?: number | null;
  compensationAmountMax?: number | null;
  /** "yearly", else by the hour. */
  compensationTimeFrame?: string | null;
  compensationTips?: boolean;
  /** A range of hours a week, such as "hours_11_to_20". */
  expectedHours?: string | null;
  seasonal?: boolean;
  description?: string | null;
  mealFree?: boolean;
  mealDiscount?: boolean;
  /** The server sends one or the other. */
  healthInsurance?: boolean;
  health?: boolean;
  _401k?: boolean;
  pto?: boolean;
  contact?: string | null;
  externalPostingUrl?: string | null;
  availableInterviews?: { id: number; startsAt: string; endsAt: string }[];
  positionRequiredShifts?: { id: number; day: string; startTime: string; endTime: string }[];
};

export type Interview = {
  id: number;
  startsAt: string;
  endsAt: string;
  status: string;
  active?: boolean;
  confirmedAt?: string | null;
  clockedInAt?: string | null;
  clockedOutAt?: string | null;
  position?: Position;
  location?: Location;
  interviewLocation?: string | null;
  /** Null while the worker still owes a review. */
  candidateReviewedAt?: string | null;
};
