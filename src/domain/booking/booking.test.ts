/*
 * Checks the booking rules from an empty form to the order that is sent: what is refused, how days
 * and repeats change a schedule, which contacts, roles and recent shifts are proposed, and what is
 * remembered. The tests share a fixed now, a location in New York and a phone in Los Angeles, so a
 * result that followed the phone's calendar would show. Most tables put a value on a limit beside
 * one just past it, which pins whether the limit itself is allowed.
 */
import type { OnsiteContact } from "#/domain/records/booking";
import type { Role } from "#/domain/records/types";
import { deviceTimeZone } from "#/platform/device/timeZone";
import { noAttire } from "./attire";
import { getRefusal, getUnusualLength, isScheduleComplete } from "./checks";
import { findContact, generateOnsiteContactDataSource } from "./contacts";
import { getFirstDay } from "./days";
import { readPreferences, writePreferences } from "./preferences";
import { getRecentShifts } from "./recentShifts";
import { getLocationRoles } from "./roles";
import { createSchedule, type Schedule, setDays, setRecurrence } from "./schedule";
import { createSummary, getRecurrenceText } from "./summary";

// A Friday, 9:00 in New York, where the location is. The phone is still at 6:00.
const now = new Date("2021-01-15T14:00:00Z");
const place = { regionId: 2, timezone: "America/New_York" };
// Set again before each test. The phone is three hours behind the location, so 00:30 in New York
// is still the day before on the phone.
beforeEach(() => jest.mocked(deviceTimeZone).mockReturnValue("America/Los_Angeles"));

/**
 * Times are compared as text, which works because they are padded to two digits: "02:00" sorts
 * before "22:00", so that pair ends the next day. Equal times count as the same day.
 */
const hours = (start: string, end: string, endsNextDay = end < start) => ({
  start,
  end,
  endsNextDay,
});
/**
 * A Wednesday five days ahead, eight hours long and in no multiday set. It passes every check, so
 * a refusal below comes from what its row changes.
 */
const base: Schedule = {
  ...createSchedule("2021-01-20", place.timezone, now),
  hours: hours("09:00", "17:00"),
};
const dates = (...days: number[]) => days.map((day) => `2021-01-${day}`);

// Now is 9:00 on the 15th, so a two-hour lead allows 11:00 and refuses 10:45, and 24 hours allow
// 9:00 on the 16th but not 8:00. January 20 to February 24 is exactly 35 days and passes; the 25th
// makes 36.
test.each<[string, Partial<Schedule>, object, string]>([
  ["a usual shift", {}, {}, ""],
  ["a market that is not served", {}, { regionId: null }, "Thanks so much for your interest"],
  ["two hours ahead", { days: dates(15), hours: hours("11:00", "17:00") }, {}, ""],
  ["less", { days: dates(15), hours: hours("10:45", "17:00") }, {}, "at least 2 hours out"],
  ["a day ahead in region 3", { days: dates(16) }, { regionId: 3 }, ""],
  [
    "less there",
    { days: dates(16), hours: hours("08:00", "17:00") },
    { regionId: 3 },
    "at least 24 hours out",
  ],
  ["two hours long", { hours: hours("09:00", "11:00") }, {}, ""],
  ["shorter", { hours: hours("09:00", "10:45") }, {}, "Minimum shift length is 2 hours"],
  [
    "standing from the first moment of the day after tomorrow",
    { recurrence: "Daily", days: dates(17), hours: hours("00:00", "08:00") },
    {},
    "Can not book standing shifts same-day or next-day",
  ],
  [
    "and a little later",
    { recurrence: "Daily", days: dates(17), hours: hours("00:15", "08:00") },
    {},
    "",
  ],
  ["a set of six", { days: dates(20, 21, 22, 23, 24, 25), multidayType: 10 }, {}, "more than five"],
  ["six single days", { days: dates(20, 21, 22, 23, 24, 25) }, {}, ""],
  ["five weeks", { days: ["2021-01-20", "2021-02-24"], multidayType: 20 }, {}, ""],
  ["more", { days: ["2021-01-20", "2021-02-25"], multidayType: 20 }, {}, "five weeks apart"],
])("can it be booked? %s", (_what, changes, where, refusal) => {
  // Each row overrides just what it names, so a null regionId replaces the 2. An accepted schedule
  // is compared with toBe, since every string contains the empty one and toContain would pass on
  // any refusal.
  const found = getRefusal({ ...base, ...changes }, { ...place, ...where }, now);
  if (refusal) expect(found).toContain(refusal);
  else expect(found).toBe("");
});

// The limits themselves are usual: 4 and 10 hours give null, while 3.75 is short and 10.25 is
// long.
test.each([
  ["09:00", "12:45", "shortShift"],
  ["09:00", "13:00", null],
  ["09:00", "19:00", null],
  ["09:00", "19:15", "longShift"],
])("from %s to %s is %s", (start, end, kind) => {
  expect(getUnusualLength(hours(start, end))).toBe(kind);
});

test("a form opens on the first day of the location that still has time", () => {
  const open = (time: string, day?: string) =>
    createSchedule(day, place.timezone, new Date(time)).days;
  // 02:30Z is 21:30 on the 15th in New York, and two hours later it is still the 15th. At 22:30
  // the lead reaches 00:30, so the form opens on the 16th. A given day is kept.
  expect(open("2021-01-16T02:30:00Z")).toEqual(dates(15));
  expect(open("2021-01-16T03:30:00Z")).toEqual(dates(16));
  expect(open("2021-01-16T03:30:00Z", "2021-01-18")).toEqual(dates(18));
  expect(getFirstDay(place.timezone, new Date("2021-01-16T05:30:00Z"))).toBe("2021-01-16");
});

test("days keep their order and the hours, and a repeat keeps one of them", () => {
  const { timezone } = place;
  const single = createSchedule(undefined, timezone, now);
  expect(single).toMatchObject({ days: dates(15), hours: null });
  // The input is out of order and names the 19th twice. Hours were null until now, so this step
  // also proposes some.
  const three = setDays(single, dates(19, 16, 22, 19), timezone, now);
  expect(three).toMatchObject({ days: dates(16, 19, 22), hours: hours("06:00", "14:00") });

  // A set needs more than one day, so its type survives with two and is dropped with one. Going
  // daily moves the 16th to the 17th, the first day a standing shift may have on the 15th.
  const set = { ...three, multidayType: 20 };
  expect(setDays(set, dates(16, 19), timezone, now).multidayType).toBe(20);
  expect(setDays(set, dates(16), timezone, now).multidayType).toBeNull();
  const daily = setRecurrence(set, "Daily", timezone, now);
  expect(daily).toMatchObject({ days: dates(17), hours: set.hours, multidayType: null });
  // Who only had a look gets the others back, but nobody gets them for each of several Pros.
  const never = (last: Schedule) => setRecurrence(last, "Never", timezone, now);
  // The earlier days return only while the standing schedule is as it was. Asking for 3 Pros
  // leaves just the 16th, and picking the 20th meanwhile makes that the day that stays.
  expect(never(daily)).toEqual(set);
  expect(never({ ...daily, number: 3 })).toMatchObject({ days: dates(16), multidayType: null });
  expect(never(setDays(daily, dates(20), timezone, now)).days).toEqual(dates(20));
  expect(isScheduleComplete(daily)).toBe(false);
  expect(isScheduleComplete({ ...daily, recurrenceLength: -1 })).toBe(true);
  const certain = { ...daily, recurrence: "Weekly on certain days", recurrenceLength: 7 } as const;
  expect(isScheduleComplete(certain)).toBe(false);
  expect(isScheduleComplete({ ...certain, certainDays: [true] })).toBe(true);
});

/**
 * The default last name replaces only undefined, so a null passed here stays null and makes a
 * contact without a full name.
 */
const person = (id: number | null, userId?: number, lastName: string | null = "Reyes") =>
  ({ id, userId, firstName: "Dana", lastName, phone: null }) as OnsiteContact;

test("contacts come before colleagues, who are found again once they are contacts", () => {
  // User 9 comes first here but has no contact id, so they move to the end, marked as the reader.
  // The contact without a last name is dropped.
  const list = [person(null, 9), person(7), person(8, 5), person(6, 4, null)];
  const options = generateOnsiteContactDataSource(list, 9);
  expect(options.map(({ value, name, type }) => [value, name, type])).toEqual([
    ["id-7", "Dana Reyes", "ON-SITE CONTACTS"],
    ["id-8;userId-5", "Dana Reyes", "ON-SITE CONTACTS"],
    ["userId-9", "Dana Reyes (you)", "LOCATION CONTACTS"],
  ]);
  // User 9 now has contact id 30. The old option has no id to match, so the search falls back to
  // the user id.
  const fresh = generateOnsiteContactDataSource([person(30, 9)]);
  expect(findContact(fresh, options[2] as OnsiteContact)?.id).toBe(30);
  expect(findContact(fresh, { id: 7 })).toBeUndefined();
});

const role = (value: number, name: string, displayType: string) =>
  ({ value, name, displayType }) as Role;
/**
 * 999 has no entry, so the tests below use it for an unknown role, which has to drop out.
 */
const roles = {
  110: role(110, "Line Cook", "BACK_OF_HOUSE"),
  200: role(200, "Bartender", "FRONT_OF_HOUSE"),
  210: role(210, "Barista", "FRONT_OF_HOUSE"),
};

test("a location offers its roles, and no bartenders where they are not allowed", () => {
  const offered = (zipCode: string) =>
    getLocationRoles(
      { zipCode, roles: [200, 210, 110, 999].map((roleValue) => ({ roleValue })) },
      roles,
    );
  expect(offered("10011").map(({ type, name }) => `${type}: ${name}`)).toEqual([
    "BACK OF HOUSE: Line Cook",
    "FRONT OF HOUSE: Barista",
    "FRONT OF HOUSE: Bartender",
  ]);
  // The unknown role and the bartender both fall away here, which leaves two of the four.
  expect(offered("7010")).toHaveLength(2);
});

test("each pattern of the latest shifts is proposed once", () => {
  // A higher id was updated later. Shifts 1 and 3 share role and hours on different days, so only
  // 3, the newer, is proposed; 5 starts an hour later and counts as another pattern.
  const shift = (id: number, role: number, day: number, hour: number) => ({
    id,
    role,
    startsAt: `2021-01-${day}T${hour}:00:00Z`,
    endsAt: `2021-01-${day}T23:00:00Z`,
    locationTimezone: place.timezone,
    updated_at: `2021-01-${10 + id}T00:00:00Z`,
  });
  const list = [
    shift(1, 110, 20, 14),
    shift(2, 200, 20, 14),
    shift(3, 110, 21, 14),
    shift(4, 999, 20, 14),
    shift(5, 110, 20, 15),
  ];
  const recent = getRecentShifts(list, roles);
  expect(recent.map(({ shiftId, hours }) => [shiftId, hours.start])).toEqual([
    [5, "10:00"],
    [3, "09:00"],
    [2, "09:00"],
  ]);
});

const order = {
  role: 110,
  contact: generateOnsiteContactDataSource([person(7)])[0] as never,
  memo: "Grill",
  attire: noAttire,
};

test("an order names the day and the hour of the location", () => {
  // 22:00 in New York is 03:00Z on the next date. Each day gives one entry for 2 Pros, and two
  // days without a multiday type don't form a set.
  const schedule = { ...base, hours: hours("22:00", "02:00"), days: dates(20, 21), number: 2 };
  const summary = createSummary({ ...order, schedule }, place);
  expect(summary.shiftDates).toEqual([
    { startsAt: "2021-01-21T03:00:00.000Z", endsAt: "2021-01-21T07:00:00.000Z", numShifts: 2 },
    { startsAt: "2021-01-22T03:00:00.000Z", endsAt: "2021-01-22T07:00:00.000Z", numShifts: 2 },
  ]);
  expect(summary).toMatchObject({ recurrence: undefined, inMultidaySet: false });
});

test.each([
  ["Daily", -1, null, "Indefinite", "Daily", 20],
  [
    "Weekly on certain days",
    7,
    "2021-01-27T04:59:59.999Z",
    "1 week (01/20 - 01/26)",
    "Weekly on Mon, Thu",
    21,
  ],
] as const)(
  "a standing shift comes back: %s for %s",
  (recurrence, recurrenceLength, end, length, text, firstDay) => {
    // The week starts on Sunday, so these are Monday and Thursday. The 20th is a Wednesday: the
    // weekly series starts that day, but its first shift is on Thursday the 21st. Daily ignores
    // the list. Seven days end with the 26th in New York, just before 05:00Z on the 27th.
    const certainDays = [0, 1, 0, 0, 1, 0, 0].map(Boolean);
    const schedule = {
      ...base,
      hours: hours("09:00", "17:00"),
      recurrence,
      recurrenceLength,
      certainDays,
    };
    const { recurrence: series, shiftDates } = createSummary({ ...order, schedule }, place);
    expect(shiftDates).toMatchObject([{ startsAt: `2021-01-${firstDay}T14:00:00.000Z` }]);
    expect(series).toMatchObject({ start: "2021-01-20T05:00:00.000Z", end, length });
    expect(series && getRecurrenceText(series)).toBe(text);
  },
);

test("what was booked is proposed next time, for the same role", () => {
  // The null attire is not written. The memo's key holds the role and the contact's doesn't, so
  // role 200 later gets the contact but an empty memo.
  const written = writePreferences(110, { onsiteContactId: 7, attireId: null, memo: "Grill" });
  expect(written).toEqual({ "booking:onsite_contact": 7, "booking:role:110:memo": "Grill" });
  // Values come back as text, so reading has to turn "7" into 7 again.
  const held = Object.entries(written).map(([key, value]) => ({ key, value: String(value) }));
  expect(readPreferences(held, 110)).toEqual({ onsiteContactId: 7, attireId: null, memo: "Grill" });
  expect(readPreferences(held, 200)).toEqual({ onsiteContactId: 7, attireId: null, memo: "" });
});
