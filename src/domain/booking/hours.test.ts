/*
 * Checks how a shift's hours change, how new ones are proposed, and how they turn into instants
 * and back. The conversions run with the phone and the location in different zones, including
 * nights when clocks change, because the stored instants must depend on the location alone.
 */
import { deviceTimeZone } from "#/platform/device/timeZone";
import {
  changeTimes,
  endAt,
  getLengthHours,
  getTimes,
  proposeTimes,
  readTimes,
  startAt,
} from "./hours";

const newYork = "America/New_York";
const losAngeles = "America/Los_Angeles";
const hours = (start: string, end: string, endsNextDay = false) => ({ start, end, endsNextDay });

// From 20:00 to 18:00 the next day is 22 hours. Equal times give 0, not 24.
test.each([
  ["a later start leaves the end behind", startAt(hours("10:00", "18:00"), "20:00"), 22, true],
  ["an earlier one fetches it back", startAt(hours("22:00", "02:00", true), "01:00"), 1, false],
  ["an end before the start is tomorrow's", endAt(hours("10:00", "18:00"), "08:00"), 22, true],
  ["one after it is today's again", endAt(hours("10:00", "08:00", true), "18:00"), 8, false],
  ["equal times are no shift", endAt(hours("10:00", "18:00"), "10:00"), 0, false],
])("%s", (_what, changed, length, endsNextDay) => {
  expect(getLengthHours(changed)).toBe(length);
  expect(changed.endsNextDay).toBe(endsNextDay);
});

// The start is the first full hour at least two hours ahead: 14:40 leads to 17:00, and 14:00 to
// 16:00 exactly. At 21:10 that is midnight, so the day moves too. A later day gets 06:00.
test.each([
  // 14:40 in New York.
  ["2021-01-15", "2021-01-15T19:40:00Z", "2021-01-15", hours("17:00", "01:00", true)],
  ["2021-01-15", "2021-01-15T19:00:00Z", "2021-01-15", hours("16:00", "00:00", true)],
  ["2021-01-15", "2021-01-16T02:10:00Z", "2021-01-16", hours("00:00", "08:00")],
  ["2021-01-16", "2021-01-15T19:40:00Z", "2021-01-16", hours("06:00", "14:00")],
])("for %s at %s it proposes %s", (day, now, proposedDay, proposed) => {
  jest.mocked(deviceTimeZone).mockReturnValue(losAngeles);
  const proposal = proposeTimes(day, newYork, new Date(now));
  expect(proposal).toEqual({ day: proposedDay, hours: proposed });
});

test.each([
  [newYork, losAngeles, "2021-01-15", hours("09:00", "17:00"), "15T17:00", "16T01:00"],
  [losAngeles, newYork, "2021-01-15", hours("09:00", "17:00"), "15T14:00", "15T22:00"],
  [losAngeles, newYork, "2021-01-15", hours("22:00", "02:00", true), "16T03:00", "16T07:00"],
  // That night the phone's clocks skip 02:30, and those of the location don't.
  [newYork, "America/Phoenix", "2021-03-14", hours("02:30", "06:30"), "14T09:30", "14T13:30"],
])(
  "with the phone in %s, a shift in %s on %s is stored and read there",
  (phone, zone, day, at, start, end) => {
    jest.mocked(deviceTimeZone).mockReturnValue(phone);
    const times = getTimes(day, at, zone);
    expect(times.startsAt).toContain(`${start}:00.000Z`);
    expect(times.endsAt).toContain(`${end}:00.000Z`);
    expect(readTimes(times, zone)).toEqual({ day, hours: at });
  },
);

test("in the night when the clocks go back, an end that nobody touched stays where it is", () => {
  // The second 1:30 of that night.
  const shift = { startsAt: "2021-11-07T00:30:00.000Z", endsAt: "2021-11-07T06:30:00.000Z" };
  // 06:30Z reads as 1:30, but so does 05:30Z. Recomputing the untouched end from its text could
  // move it an hour, so both calls must keep the stored instant.
  const { day, hours: held } = readTimes(shift, newYork);
  expect(changeTimes(shift, day, held, newYork)).toEqual(shift);
  const later = changeTimes(shift, day, startAt(held, "21:30"), newYork);
  expect(later).toEqual({ ...shift, startsAt: "2021-11-07T01:30:00.000Z" });
});
