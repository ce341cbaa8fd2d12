import type { Shift } from "#/domain/records/shift";

/** A shift as the servers know it. Each app sees its own part of it. */
export type WorldShift = Shift & {
  /** What a Pro is offered, in cents per hour. */
  rate: number;
  /** Shifts with the same number are taken together. */
  multidaySetId: number | null;
  /** The Pros who want it if it becomes free. */
  waitlist: number[];
};
