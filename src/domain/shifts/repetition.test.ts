/*
 * Checks the texts for a repeating series, read in the zone of Los Angeles.
 */
import { getRepetition } from "./repetition";

// The start is still the evening of March 2 there. Until March 12 that makes 10 days, which round
// up to 2 weeks.
test.each([
  [[0, 1, 0, 1, 0, 0, 0], "2026-03-30T16:00:00Z", "Weekly", "Repeats 4 weeks on Mon, Wed"],
  [[0, 1, 1, 1, 1, 1, 0], "2026-03-12T16:00:00Z", "Every weekday", "Repeats 2 weeks"],
  [[1, 1, 1, 1, 1, 1, 1], "2026-03-09T03:00:00Z", "Daily", "Repeats 1 week"],
  [[0, 1, 1, 1, 1, 1, 1], null, "Weekly", null],
])("the days %j until %s read %s", (recurrenceDays, recurrenceEnd, pattern, length) => {
  const series = { recurrenceDays, recurrenceStart: "2026-03-03T03:00:00Z", recurrenceEnd };
  const repetition = getRepetition(series, "America/Los_Angeles");
  expect(repetition).toMatchObject({ pattern, length });
  expect(repetition.span).toMatch(recurrenceEnd ? /^Mar 2, 2026 - Mar / : /To be determined$/);
});
