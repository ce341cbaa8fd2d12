/*
 * Checks which day the calendar opens on and when an earlier pick stops counting. Both tables
 * write times as day and clock on a phone in Los Angeles, so midnight and the end of the night
 * fall where the rows say.
 */
import { deviceTimeZone } from "#/platform/device/timeZone";
import { at } from "../time/instant";
import { getCalendarDay, isPickOver } from "./calendarDay";

// The phone's clock, in winter.
beforeEach(() => jest.mocked(deviceTimeZone).mockReturnValue("America/Los_Angeles"));
const onPhone = (time: string) => at(`2021-01-${time}:00-08:00`);

// Night ends at 4: with last night's Pros still at work, 03:59 on the 15th gives the 14th, 04:00
// the 15th.
test.each([
  ["nothing was picked", null, "15T12:00", false, "15"],
  ["last night's service goes on", null, "15T03:59", true, "14"],
  ["it should be over long ago", null, "15T04:00", true, "15"],
  ["another day was picked", ["20", "15T12:00"], "15T12:01", false, "20"],
  ["that day comes, and goes", ["16", "15T12:00"], "17T12:00", false, "16"],
  ["today was picked", ["15", "15T12:00"], "15T23:59", false, "15"],
  ["midnight has passed since", ["15", "15T12:00"], "16T00:00", false, "16"],
  ["and its service goes on", ["15", "15T12:00"], "16T00:00", true, "15"],
  ["yesterday was picked in the night", ["14", "15T00:30"], "15T09:00", false, "14"],
] as const)("the calendar's day when %s", (_when, picked, now, isLastNightOn, day) => {
  const pick = picked && { day: `2021-01-${picked[0]}`, at: onPhone(picked[1]), isOrdered: false };
  expect(getCalendarDay(pick, onPhone(now), isLastNightOn)).toBe(`2021-01-${day}`);
});

// A tapped day lapses only once both it and the day of the tap are past; an ordered one lapses
// after a full hour, so 12:59 keeps it and 13:00 doesn't.
test.each([
  ["tapped", "20", "15T12:00", "19T12:00", false],
  ["tapped", "16", "15T12:00", "17T12:00", true],
  // Somebody is looking something up.
  ["tapped", "10", "15T12:00", "15T23:00", false],
  ["ordered", "20", "15T12:00", "15T12:59", false],
  ["ordered", "20", "15T12:00", "15T13:00", true],
])("a return to a day that was %s: %s, at %s, by %s", (how, day, pickedAt, now, isOver) => {
  const pick = { day: `2021-01-${day}`, at: onPhone(pickedAt), isOrdered: how === "ordered" };
  expect(isPickOver(pick, onPhone(now))).toBe(isOver);
});
