/*
 * Checks the wording and colours a gig gets on screen by comparing whole strings. One gig record
 * is the base, and spread copies add a reminder or a clock-in to move it through its stages. Every
 * call that depends on the clock gets its moment passed in, so results don't change with the day
 * of the run. The phone's zone is the one mocked input; a single assertion overrides it.
 */
import type { Shift } from "#/domain/records/shift";
import { deviceTimeZone } from "#/platform/device/timeZone";
import { strings } from "#/strings/tableB";
import {
  formatMinutes,
  getDifferenceBetweenDatetimesString,
  getShiftDurationString,
  getShiftProgressPercentage,
  getTimeElapsed,
} from "./duration";
import { colorsFor, getDaysOrHours, getInfo } from "./status";
import { getDayAndTimes, getScheduleText } from "./texts";
import { getBreakTextFromBreak, getOvertimeStringSuffix } from "./workRules";

// Monday, 9:05 in New York.
const gig = {
  active: true,
  startsAt: "2024-03-04T14:05:00Z",
  endsAt: "2024-03-04T22:00:00Z",
  locationTimezone: "America/New_York",
  acceptedShiftOfferId: 7,
  clockedInAt: null,
  clockedOutAt: null,
} as Shift;
const reminded = { ...gig, remindedAt: "2024-03-03T14:00:00Z" };
const started = { ...gig, clockedInAt: "2024-03-04T14:30:00Z" };

// The first two rows are 47h 05m and 49h 05m before the start and both read "2 DAYS", because days
// are counted on New York's calendar and not in blocks of 24 hours. Below 24 hours the text is a
// clock: 11:00:59 to 14:05:00 is 3h 04m 01s, and the odd second is dropped.
test.each<[string, Shift, now: string, color: string, info: string, distance: string]>([
  ["two days away", gig, "2024-03-02T15:00:00Z", "#11813E", strings.gig_starts_in, "2 DAYS"],
  [
    "on the day after tomorrow, later than now",
    gig,
    "2024-03-02T13:00:00Z",
    "#11813E",
    strings.gig_starts_in,
    "2 DAYS",
  ],
  ["tomorrow", gig, "2024-03-03T05:00:00Z", "#11813E", strings.gig_starts_in, "1 DAY"],
  ["to be confirmed", reminded, "2024-03-04T11:00:59Z", "#FF5F00", strings.gig_starts_in, "03:04"],
  [
    "ready for clock-in",
    reminded,
    "2024-03-04T14:00:00Z",
    "#FFB73F",
    strings.gig_starts_in,
    "00:05",
  ],
  ["late", gig, "2024-03-04T14:25:00Z", "#D0021B", strings.late_by, "00:20"],
  ["in progress", started, "2024-03-04T16:00:00Z", "#11813E", strings.gig_has_started, "01:30"],
])("a gig %s", (_, shift, time, color, info, distance) => {
  const now = new Date(time);
  expect(colorsFor(shift, now)).toBe(color);
  expect(getInfo(shift, now)).toBe(info);
  expect(getDaysOrHours(shift, now)).toBe(distance);
});

test("the schedule names the zone only where the phone is in another", () => {
  expect(getScheduleText(gig)).toBe("9:05 AM - 5:00 PM");
  expect(getDayAndTimes(gig)).toBe("Mon. Mar. 4 • 9:05 am - 5:00 pm");
  // The override lasts for one call. It is used up by timezoneName, since formatting with a given
  // zone never asks for the phone's, so the May assertion below sees the default zone again.
  jest.mocked(deviceTimeZone).mockReturnValueOnce("America/Denver");
  expect(getScheduleText(gig)).toBe("9:05 AM - 5:00 PM (EST)");
  // In May New York is four hours behind UTC instead of five, so 14:05Z reads 10:05.
  const inMay = { startsAt: "2024-05-04T14:05:00Z", endsAt: "2024-05-04T22:00:00Z" };
  expect(getDayAndTimes({ ...gig, ...inMay })).toBe("Sat. May 4 • 10:05 am - 6:00 pm");
});

test("spans are told in the form that each place has room for", () => {
  const start = "2024-03-04T00:00:00Z";
  const after = (minutes: number) => new Date(Date.parse(start) + minutes * 60_000);
  // Units are rounded down: 119 minutes is still "1 hour" and 1439 is "23 hours".
  const distances = [1, 59, 60, 119, 120, 1439, 1440, 4320].map((minutes) =>
    getDifferenceBetweenDatetimesString(after(minutes), start),
  );
  expect(distances).toEqual(
    "1 minute,59 minutes,1 hour,1 hour,2 hours,23 hours,1 day,3 days".split(","),
  );
  expect(getShiftDurationString(start, after(185))).toBe("3h 05m");
  // Without an end the third argument closes the span, and hours run on past 24 instead of turning
  // into days.
  expect(getShiftDurationString(start, null, after(27 * 60))).toBe("27h 00m");
  expect(getShiftDurationString(after(1), start)).toBe("");
  // The sign is dropped, so -61 seconds reads "1:01".
  expect([95_000, -61_000].map(formatMinutes)).toEqual(["1:35", "1:01"]);
  expect(getTimeElapsed({ clockedInAt: start }, new Date("2024-03-04T23:59:59Z"))).toBe("23:59:59");
  // At exactly 24 hours the clock gives way to days, and the day just begun is counted.
  expect(getTimeElapsed({ clockedInAt: start }, after(24 * 60))).toBe("2 Days");
  expect(getShiftProgressPercentage(start, after(400), after(100))).toBe(25);
  // 500 of 400 minutes stays at 100.
  expect(getShiftProgressPercentage(start, after(400), after(500))).toBe(100);
});

test("breaks and overtime are told in the order of each language", () => {
  const meals = { occurs: 2, paid: true, duration: 30, breakType: "meal" } as const;
  const doubleTime = { name: "DOUBLETIME_RATE", hours: 2 } as const;
  const unsaid = { occurs: null, paid: null, duration: null, breakType: null };
  expect(getBreakTextFromBreak(unsaid)).toBe("One unpaid 10 mins rest break");
  expect(getBreakTextFromBreak(meals)).toBe("Two paid 30 mins meal breaks");
  expect(getOvertimeStringSuffix({ name: "OVERTIME_RATE", hours: 1 })).toBe("HR OVERTIME");
  expect(getOvertimeStringSuffix(doubleTime)).toBe("HRS DOUBLE-TIME");
  expect(getOvertimeStringSuffix({ name: "RATE", hours: 8 })).toBe("");
});
