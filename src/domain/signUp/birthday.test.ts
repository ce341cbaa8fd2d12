/*
 * Checks that a birthday survives being stored and read back, and who is old enough.
 */
import { birthdayToStore, isAdult, storedBirthday } from "./birthday";

test("a birthday stays the same day, in either language", () => {
  expect(storedBirthday("1990-03-05")).toBe("March 5, 1990");
  expect(birthdayToStore("March 5, 1990")).toBe("1990-03-05T00:00:00.000Z");
  expect(birthdayToStore("marzo 5, 1990")).toBe("1990-03-05T00:00:00.000Z");
  expect(birthdayToStore("")).toBeUndefined();
});

// Days are compared as text, so the leap day becomes "2026-02-29", which no calendar has but which
// still sorts before "2026-03-05".
test.each([
  ["today", "2008-03-05T05:00:00Z", true],
  ["tomorrow", "2008-03-06T05:00:00Z", false],
  ["on a leap day of this week", "2008-02-29T05:00:00Z", true],
])("who turns 18 %s", (_, birthday, passes) => {
  expect(isAdult(new Date(birthday), new Date("2026-03-05T15:00:00Z"))).toBe(passes);
});
