import type { Shift } from "#/domain/records/shift";
import { addDays } from "#/domain/time/days";
import { at } from "#/domain/time/instant";

type Reviewed = Pick<Shift, "endsAt" | "reviewLockedAt">;

export const getReviewDeadline = (shift: Reviewed) =>
  shift.reviewLockedAt ? new Date(shift.reviewLockedAt) : addDays(shift.endsAt, 14);

export const reviewExpired = (shift: Reviewed, now = new Date()) =>
  at(getReviewDeadline(shift)) < at(now);

export const isRated = (shift: Pick<Shift, "shiftRatings">, userId: number) =>
  (shift.shiftRatings ?? []).some((rating) => rating.userId === userId);
