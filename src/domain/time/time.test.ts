/*
 * Pins the time rules with fixed moments, mostly just before and just after a day or a clock
 * change. The phone's zone comes from a mocked `deviceTimeZone`, set to New York before each test
 * and moved by the tests that need another place. Functions that take the current time get it as
 * an argument, so the results don't depend on the day the tests run.
 */
import { isToday, isTomorrow } from "#/domain/shifts/days";
import { reviewExpired } from "#/domain/shifts/review";
import { deviceTimeZone } from "#/platform/device/timeZone";
import { paydayOf, statementOf } from "./days";
import { formatDate, formatTime, phoneZoneName, timezoneName } from "./format";
import { nearestReading } from "./nearestReading";
import { recurrenceDuration } from "./recurrenceDuration";
import { getWorkExperienceDurationString } from "./workExperience";

const newYork = "America/New_York";
const losAngeles = "America/Los_Angeles";
/**
 * The mocked zone stays until it is set again, so a test can move the phone several times.
 */
const phoneIn = (zone: string) => jest.mocked(deviceTimeZone).mockReturnValue(zone);
beforeEach(() => phoneIn(newYork));

test.each([
  // The clocks go forward at 7:00 UTC on the 10th of March and back at 6:00 UTC on the 3rd of November.
  ["2024-03-10T06:59:00Z", newYork, "Sun 03/10 01:59am (EST)"],
  ["2024-03-10T07:00:00Z", newYork, "Sun 03/10 03:00am (EDT)"],
  ["2024-11-03T06:00:00Z", newYork, "Sun 11/03 01:00am (EST)"],
  ["2024-03-10T07:00:00Z", losAngeles, "Sat 03/09 11:00pm (PST)"],
  ["2012-06-01T04:00:00Z", newYork, "Fri 06/01 12:00am (EDT)"],
  // A day is that day in every zone.
  ["2024-03-04", "Asia/Tokyo", "Mon 03/04 12:00am (JST)"],
  ["03/04/2024", "Pacific/Honolulu", "Mon 03/04 12:00am (HST)"],
])("%s in %s is %s", (time, zone, text) => {
  // A null zone stands for the phone's clock, so the same three calls serve a named zone and the
  // phone's own.
  const write = (zone: string | null) =>
    `${formatDate(time, zone)} ${formatTime(time, zone)} ${timezoneName(zone, time)}`;
  // London is in none of the rows, so a result that took the phone's clock instead of the given
  // zone would not match.
  phoneIn("Europe/London");
  expect(write(zone)).toBe(text);
  phoneIn(zone);
  expect(write(null)).toBe(text);
  // The phone is in that zone by now, so naming the zone would tell the reader nothing.
  expect(timezoneName(zone, time)).toBe("");
});

test("a time on the phone's clock names its zone where another clock runs at the place", () => {
  phoneIn(losAngeles);
  // This is 23:30 on the 4th in Los Angeles and 02:30 on the 5th in New York. Tijuana shows the
  // same clock as the phone, so it needs no name, and neither does a missing place.
  const time = "2024-03-05T07:30:00Z";
  const places = [newYork, losAngeles, "America/Tijuana", undefined];
  expect(places.map((place) => phoneZoneName(place, time))).toEqual(["(PST)", "", "", ""]);
});

test("a shift is today if its date where it takes place is the phone's date", () => {
  // The shift starts at 23:30 on the 4th in Los Angeles. `now` is 21:00 on the 4th on the New York
  // phone, so the two dates agree although the UTC dates and hours suggest a shift later on the
  // 5th.
  const shift = { startsAt: "2024-03-05T07:30:00Z", locationTimezone: losAngeles };
  const now = new Date("2024-03-05T02:00:00Z");
  expect(isToday(shift, null, now)).toBe(true);
  expect(isTomorrow(shift, null, now)).toBe(false);
  // Without a zone of its own the shift is read in New York, where it starts at 02:30 on the 5th,
  // a day after the phone's date.
  expect(isToday({ startsAt: shift.startsAt }, { timezone: newYork }, now)).toBe(false);
  expect(isTomorrow({ startsAt: shift.startsAt }, null, now)).toBe(true);
  // In Paris it is already 03:00 on the 5th, while the shift's date in Los Angeles is still the
  // 4th.
  phoneIn("Europe/Paris");
  expect(isToday(shift, null, now)).toBe(false);
});

test("a review is open for 14 days by the calendar, also when the clocks change", () => {
  // The shift ends at 17:00 in New York. Fourteen calendar days later 17:00 is 21:00 UTC, not
  // 22:00, because the clocks went forward on the 10th. Counting 14 times 24 hours would keep the
  // review open an hour longer.
  const shift = { endsAt: "2024-03-01T22:00:00Z" };
  expect(reviewExpired(shift, new Date("2024-03-15T21:00:00Z"))).toBe(false);
  expect(reviewExpired(shift, new Date("2024-03-15T21:00:01Z"))).toBe(true);
  // A lock ends the review at once, here long before the 14 days are over.
  const locked = { ...shift, reviewLockedAt: "2024-03-03T00:00:00Z" };
  expect(reviewExpired(locked, new Date("2024-03-04T00:00:00Z"))).toBe(true);
});

test.each([
  [undefined, "2024-03-04T04:59:00Z", "03/04", "03/11"],
  [undefined, "2024-03-04T05:00:00Z", "03/04", "03/11"],
  [undefined, "2024-03-05T05:00:00Z", "03/11", "03/18"],
  [undefined, "2024-03-10T05:00:00Z", "03/11", "03/18"],
  // The day of the gig counts, until its payday is over.
  ["03/04/2024", "2024-03-05T04:59:00Z", "03/04", "03/11"],
  ["Mar 4, 2024", "2024-03-12T03:59:00Z", "03/04", "03/11"],
  ["03/04/2024", "2024-03-12T04:00:00Z", "03/18", "03/25"],
  // The 4th of March, in another country.
  ["04/03/2024", "2024-03-05T05:00:00Z", "03/11", "03/18"],
])(
  "pay for %s, as seen at %s, is listed on %s and arrives by %s",
  (worked, now, listed, payday) => {
    const day = (time: Date) => formatDate(time, null, { format: "MM/DD" });
    // Without a day worked, the Monday is today's or the next one: 05:00 UTC on the 4th is
    // midnight of that Monday in New York and gives 03/04, a day later gives 03/11. With one, its
    // Monday stays listed through payday, the 11th, and from midnight on the 12th the list moves
    // on to 03/18.
    const monday = statementOf(worked, new Date(now));
    expect([day(monday), day(paydayOf(monday))]).toEqual([listed, payday]);
  },
);

test.each([
  // That night Los Angeles put its clocks back, and showed 1:30 at 8:30 and at 9:30.
  ["2026-11-01T09:30:00Z", "2026-11-01T08:30:00Z", "2026-11-01T08:30:00.000Z"],
  ["2026-11-01T08:30:00Z", "2026-11-01T09:45:00Z", "2026-11-01T09:30:00.000Z"],
  ["2026-11-01T10:30:00Z", "2026-11-01T08:30:00Z", "2026-11-01T10:30:00.000Z"],
])("a clock that shows %s, next to %s, means %s", (time, other, meant) => {
  // In the second row 8:30 is 75 minutes from 9:45 and its twin 9:30 is 15, so the twin wins. In
  // the third the clock shows 2:30, which came once that night, so the moment stays as it is.
  expect(nearestReading(time, other, "America/Los_Angeles").toISOString()).toBe(meant);
});

// Lengths are rounded up from days: January to February is 31 days, just over an average month,
// and gives 2, while February to March is 28 days and gives 1.
test.each([
  ["Jan 2019", "Jan 2021", "2 yrs 1 mo"],
  ["Jan 2021", "Jan 2022", "1 yr"],
  ["Jan 2021", "Feb 2021", "2 mos"],
  ["Feb 2021", "Mar 2021", "1 mo"],
  ["Mar 2021", "Mar 2021", ""],
  ["Mar 2021", "Feb 2021", ""],
])("work from %s to %s lasted %s", (from, to, text) => {
  expect(getWorkExperienceDurationString(from, to)).toBe(text);
});

test("standing shifts last up to 26 weeks, or without an end", () => {
  const lengths = recurrenceDuration("2024-03-04");
  expect(lengths).toHaveLength(27);
  expect(lengths[0]).toEqual({ value: -1, length: "Indefinite" });
  expect(lengths[2]).toEqual({
    value: 14,
    length: "2 weeks (03/04 - 03/17)",
    dayFormatRange: "from Mar 4, 2024 - Mar 17, 2024",
  });
  // The week runs into January, so the short range carries the years too.
  expect(recurrenceDuration("2024-12-30")[1]?.length).toBe("1 week (12/30/24 - 01/05/25)");
  expect(recurrenceDuration()[1]).toEqual({ value: 7, length: "1 week", dayFormatRange: "" });
});

test("on a Spanish phone the days and months are Spanish", () => {
  // The language mock must be in place before the modules load, so they are required afresh here,
  // after `doMock`. The copies imported at the top keep their own language.
  jest.isolateModules(() => {
    jest.doMock("#/platform/device/language", () => ({ deviceLanguage: "es" }));
    const format: typeof import("./format") = require("./format");
    const experience: typeof import("./workExperience") = require("./workExperience");
    const month = { format: "MMM YYYY" };
    const from = format.formatDate("2019-01-01", newYork, month);
    const to = format.formatDate("2019-12-01", newYork, month);
    expect(from).toBe("ene 2019");
    expect(format.formatDate("2024-03-06", newYork)).toBe("mié 03/06");
    // The Spanish months written above are read back here. The 334 days between them are 10.97
    // average months, rounded up to 11.
    expect(experience.getWorkExperienceDurationString(from, to)).toBe("11 meses");
  });
});
