/*
 * Checks how a position's hours, days and benefits are worded, and when an interview still needs a
 * review.
 */
import {
  getHiringWeeklyHoursText,
  getLocalizedDay,
  hasBenefits,
  pastInterviewNeedsReview,
} from "./positions";

test("a position is told in few words", () => {
  expect(getHiringWeeklyHoursText("hours_0_to_10")).toBe("1 - 10");
  expect(getHiringWeeklyHoursText("hours_41")).toBeUndefined();
  expect(getLocalizedDay("monday")).toBe("Monday");
  expect(getLocalizedDay("Monday")).toBe("invalid day");
  // `health` and `healthInsurance` count as one benefit, so the two together don't reach the
  // needed two.
  expect(hasBenefits({ healthInsurance: true, pto: true })).toBe(true);
  expect(hasBenefits({ health: true, pto: true })).toBe(true);
  expect(hasBenefits({ health: true, healthInsurance: true })).toBe(false);
  expect(hasBenefits({ _401k: true })).toBe(false);
});

test("a review is owed only where the answer says so", () => {
  // Null means not yet reviewed; a missing field means nothing is owed.
  expect(
    pastInterviewNeedsReview([{ candidateReviewedAt: "x" }, { candidateReviewedAt: null }]),
  ).toBe(true);
  expect(pastInterviewNeedsReview([{}])).toBe(false);
  expect(pastInterviewNeedsReview(undefined)).toBe(false);
});
