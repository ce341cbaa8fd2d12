import { readDay } from "#/domain/time/inZone";
import { birthdayToStore, isAdult, writeBirthday } from "./birthday";

test("a birthday stays the same day on the way to the servers and back", () => {
  expect(writeBirthday("1990-01-05")).toBe("January 5, 1990");
  expect(birthdayToStore("January 5, 1990")).toBe("1990-01-05T00:00:00.000Z");
  expect(birthdayToStore("5 enero, 1990")).toBe("");
  expect(birthdayToStore("enero 5, 1990")).toBe("1990-01-05T00:00:00.000Z");
});

test.each([
  ["June 30, 2008", true],
  ["July 1, 2008", false],
])("who turns 18 today is an adult (%s)", (birthday, expected) => {
  const [day, now] = [readDay(birthday), readDay("June 30, 2026")];
  expect(day && now && isAdult(day, now)).toBe(expected);
});
