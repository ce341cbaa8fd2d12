/*
 * Checks how many rows a month takes and that its days, without the nulls around them, run from
 * the first to the last.
 */
import { getWeeks } from "./weeks";

// February 2026 starts on a Sunday and fills 4 rows exactly, while August 2026 starts on a
// Saturday and reaches into a sixth.
test.each([
  ["2026-02-14", 4, "2026-02-01", "2026-02-28"],
  ["2026-08-31", 6, "2026-08-01", "2026-08-31"],
  ["2024-02-01", 5, "2024-02-01", "2024-02-29"],
])("the month of %s has %i weeks", (day, count, first, last) => {
  const weeks = getWeeks(day);
  expect(weeks).toHaveLength(count);
  const days = weeks.flat().filter(Boolean);
  expect([days[0], days.at(-1), days.length]).toEqual([first, last, Number(last.slice(-2))]);
});
