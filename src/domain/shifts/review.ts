/*
 * Tells until when a shift can be reviewed and whether a user has rated it.
 */
import type { Shift } from "#/domain/records/shift";
import { addDays } from "#/domain/time/days";
import { at } from "#/domain/time/instant";

type Reviewed = Pick<Shift, "endsAt" | "reviewLockedAt">;

/**
 * A recorded lock time takes precedence; without one the deadline is 14 days after the shift ends.
 */
export const getReviewDeadline = (shift: Reviewed) =>
  shift.reviewLockedAt ? new Date(shift.reviewLockedAt) : addDays(shift.endsAt, 14);

/**
 * At the exact moment of the deadline it hasn't expired yet.
 */
export const reviewExpired = (shift: Reviewed, now = new Date()) =>
  at(getReviewDeadline(shift)) < at(now);

type Rated = Pick<Shift, "shiftRatings">;

/** What this user thought of it. */
export const getRating = (shift: Rated, userId: number | null) =>
  shift.shiftRatings?.find((rating) => rating.userId === userId);

export const isRated = (shift: Rated, userId: number) => getRating(shift, userId) !== undefined;
