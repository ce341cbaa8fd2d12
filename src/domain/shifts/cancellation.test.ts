/*
 * Runs the cancellation policy over groups, hours and counts, mostly at the limits themselves,
 * where 72, 12 and 2 hours already count as passed.
 */
import { getCancellationPolicy } from "./cancellation";

// The same-day warning wins over the late one, and that over the last-minute one. At 6 hours, two
// late cancellations reach the sum of 2 and give HOURS_72, while a single one gives no warning.
test.each([
  // group, hours to the start, late and same-day cancellations, what is shown, and until when it holds
  [1, 72.1, 5, 5, null, "reason", [], 72],
  [2, 72, 1, 1, "HOURS_72", "reason", [72], 12],
  [2, 50, 1, 0, null, "", [72], 12],
  [1, 12.1, 0, 1, null, "", [72], 12],
  [1, 12, 0, 1, "SAME_DAY", "reason", [72, 12], 2],
  [1, 6, 2, 0, "HOURS_72", "reason", [72], 2],
  [1, 6, 1, 0, null, "", [72], 2],
  [1, 2, 0, 0, "HOURS_2", "reason", [72, 2], null],
  [1, 2, 2, 0, "HOURS_72", "reason", [72, 2], null],
  [1, -0.5, 0, 1, "SAME_DAY", "reason", [72, 2, 12], null],
  [1, Number.NaN, 9, 9, null, "", [], null],
  [3, 1, 9, 9, null, "", [], null],
  [0, 80, 9, 9, null, "", [], null],
] as const)(
  "group %s, %s hours before, after %s late and %s same-day cancellations",
  (groupId, hours, regularInfractionCount, sameDayInfractionCount, warning, reason, limits, holdsUntil) => {
    const counts = { regularInfractionCount, sameDayInfractionCount };
    expect(getCancellationPolicy(groupId, hours, counts)).toEqual({
      warning,
      limits,
      needsReason: reason !== "",
      holdsUntil,
    });
  },
);
