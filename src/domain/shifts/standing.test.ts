/*
 * Checks the placeholders projected for a standing series, above all around midnight and the clock
 * changes. One night series is varied row by row, and the list of shifts and the list of marked
 * days are compared with each other.
 */
import type { Location } from "../records/organization";
import type { ShiftRecurrence } from "../records/shift";
import { getStartDate } from "./days";
import { generateData, getStandingDays } from "./standing";

/**
 * The second location has no time zone, so its series yields nothing.
 */
const locations = {
  1: { id: 1, timezone: "America/Los_Angeles" },
  2: { id: 2 },
} as unknown as Record<number, Location>;

/** A Wednesday, 17:00 in Los Angeles. Summer ends there on Sunday, the 1st of November. */
const now = new Date("2026-10-29T00:00:00Z");

/** From 22:00 to 02:00, each day from the 1st of October. */
const series: ShiftRecurrence = {
  id: 7,
  shiftGroupId: 8,
  locationId: 1,
  role: 110,
  shiftStartTime: "2026-10-02T05:00:00Z",
  shiftEndTime: "2026-10-02T09:00:00Z",
  shiftCount: 1,
  recurrenceStart: "2026-10-02T05:00:00Z",
  recurrenceEnd: null,
  recurrenceDays: Array(7).fill(true),
  shiftCreationLeadDays: 2,
  // Without a place in the team.
  onsiteContact: {
    userId: null,
    user: { firstName: "Ruth", lastName: "Okafor", phone: "", email: "", photoUrl: null },
  },
};

// It is the 28th in Los Angeles, and a lead of 2 days makes the 29th the first projected day. Its
// 22:00 is 05:00 UTC on the 30th; on November 1, after the change, 22:00 is 06:00 UTC.
test.each<[string, Partial<ShiftRecurrence>, string, string[]]>([
  [
    "from the day behind the real shifts to the last one, at the same hour when the clocks change",
    {},
    "2026-11-01",
    ["2026-10-30T05:00:00.000Z", "2026-10-31T05:00:00.000Z", "2026-11-01T05:00:00.000Z"].concat(
      "2026-11-02T06:00:00.000Z",
    ),
  ],
  ["not before the real shifts end", {}, "2026-10-28", []],
  [
    "on its weekdays",
    { recurrenceDays: [1, 0, 0, 0, 0, 0, 0] },
    "2026-11-03",
    ["2026-11-02T06:00:00.000Z"],
  ],
  [
    "up to its last start before the end, also when that is the first projected day",
    { recurrenceEnd: "2026-10-30T05:00:01Z" },
    "2026-11-03",
    ["2026-10-30T05:00:00.000Z"],
  ],
  [
    "not before it begins",
    { recurrenceStart: "2026-11-01T05:00:00Z" },
    "2026-10-31",
    ["2026-11-01T05:00:00.000Z"],
  ],
  ["nowhere without a clock to go by", { locationId: 2 }, "2026-11-01", []],
  ["for nobody", { shiftCount: 0 }, "2026-11-01", []],
])("a standing series is projected %s", (_how, change, lastDay, starts) => {
  const shifts = generateData({ 7: { ...series, ...change } }, locations, lastDay, now);
  expect(shifts.map(({ startsAt }) => startsAt)).toEqual(starts);
  const days = getStandingDays(
    { 7: { ...series, ...change } },
    locations,
    "2026-10-01",
    lastDay,
    now,
  );
  // This holds because no row has more than one Pro: a day is marked once, however many
  // placeholders it has.
  expect(days).toEqual(shifts.map((shift) => getStartDate(shift)));
});

test("each Pro of a day has a placeholder, which ends after midnight, also when clocks go forward", () => {
  const shifts = generateData({ 7: { ...series, shiftCount: 2 } }, locations, "2026-10-29", now);
  // The position within the day is part of the id, which keeps two placeholders with the same
  // start apart.
  expect(shifts).toMatchObject([
    { id: "uniq-7-8-0-2026-10-30T05:00:00.000Z", endsAt: "2026-10-30T09:00:00.000Z" },
    { id: "uniq-7-8-1-2026-10-30T05:00:00.000Z" },
  ]);
  // Clocks go forward on March 14, when 02:00 doesn't exist. The shift starts that evening at
  // 22:00, so its end is read on the 15th, where 02:00 is 09:00 UTC.
  const march = new Date("2027-03-13T20:00:00Z");
  const [spring] = generateData({ 7: series }, locations, "2027-03-14", march);
  expect(spring).toMatchObject({ endsAt: "2027-03-15T09:00:00.000Z" });
});
