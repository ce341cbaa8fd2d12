/*
 * Checks how a worker's filter travels: from a link or a toggled day into a filter, on to the
 * query, and from there into the text the servers read. It also checks the order in which offers
 * are listed. The functions are called directly on small literals, and the query strings are
 * compared as text, so parameter names and their order count.
 */
import type { DayAvailability, DistanceFilter, OffersFilter } from "#/domain/records/filters";
import { getAvailabilityString, togglePart, wholeDay } from "./availability";
import { listByDay } from "./byDay";
import { getDistanceFilterString, getQueryStr } from "./filterQuery";
import { filterOfLink, isFiltering, queryOfFilter } from "./offersFilter";

/**
 * The base for days with single free parts: tests spread it and switch some marks on.
 */
const never: DayAvailability = {
  notAvailableSelected: true,
  allHoursSelected: false,
  morningSelected: false,
  afternoonSelected: false,
  eveningSelected: false,
  lateNightSelected: false,
};

test("the phone's position is sent only if distances count from there", () => {
  // The latitude given here must be left out, since distances count from home.
  expect(getDistanceFilterString({ distanceFrom: "home", maxDistance: 10, currentLat: 1 })).toBe(
    "origin=home&distance=10",
  );
  expect(
    getDistanceFilterString({
      distanceFrom: "current",
      maxDistance: 5,
      currentLat: 40.7,
      currentLng: -74,
    }),
  ).toBe("origin=current&distance=5&lat=40.7&lng=-74");
});

test("days that the worker never touched are free all day", () => {
  // Tuesday has one free part and Thursday none; the other five days are missing.
  const query = getQueryStr({ tue: { ...never, eveningSelected: true }, thu: never });
  const frames = new URLSearchParams(query).getAll("dayFrames");
  // Five untouched days with 4 frames each make 20, and Tuesday's evening is one more.
  expect(frames).toHaveLength(21);
  expect(frames.slice(0, 4)).toEqual(["sun_morn", "sun_aft", "sun_eve", "sun_late"]);
  expect(frames.filter((frame) => frame.startsWith("tues"))).toEqual(["tues_eve"]);
  expect(query).not.toContain("thur");
  const always = { sun: never, mon: never, tue: never, wed: never, thu: never };
  // With nothing free the parameter still stands, with an empty value.
  expect(getQueryStr({ ...always, fri: never, sat: never })).toBe("dayFrames=");
});

test("a day's text names the free parts", () => {
  expect(getAvailabilityString({})).toBe("All Hours");
  expect(getAvailabilityString(never)).toBe("Not Available");
  const free = { ...never, notAvailableSelected: false, morningSelected: true };
  expect(getAvailabilityString({ ...free, eveningSelected: true })).toBe("Morning • Evening");
  // Neither summary mark is set and no part is free, so there is nothing to join.
  expect(getAvailabilityString({ ...free, morningSelected: false })).toBe("");
});

test("a link filters by role and by one day, and anything else in it asks for nothing", () => {
  const { roles, availability = {} } = filterOfLink({ roles: "110,200", availability: "mon" });
  expect(roles).toBe("110,200");
  // The other six days are written out as not free. Were they left out, the query would count them
  // as free.
  expect(getQueryStr(availability).match(/\w+_\w+/g)).toEqual([
    "mon_morn",
    "mon_aft",
    "mon_eve",
    "mon_late",
  ]);
  // An unknown day and a role with other characters than digits are dropped, and the rate is not
  // read from a link.
  expect(filterOfLink({ availability: "someday", roles: "110&x=1", rate: "1" })).toEqual({});
});

const nearby: DistanceFilter = {
  distanceFrom: "current",
  maxDistance: 5,
  maxDistanceString: "5 mi",
};

// A rate of 0, an empty availability and roles beside `selectedAllRoles` don't restrict anything.
test.each<[OffersFilter, boolean]>([
  [{}, false],
  [{ rate: 0, roles: "110", selectedAllRoles: true, availability: {} }, false],
  [{ rate: 1500 }, true],
  [{ sortByRate: true }, true],
  [{ distance: nearby }, true],
])("the filter %j restricts the list: %s", (filter, is) => {
  expect(isFiltering(filter)).toBe(is);
});

test("distances count from here, from where the phone was, or else from home", () => {
  const here = { lat: 37.7, lng: -122.4 };
  const stored = { ...nearby, latitude: 40.7, longitude: -74 };
  const asked = [
    queryOfFilter({ distance: stored }, here),
    queryOfFilter({ distance: stored }),
  ].map(({ distance }) => distance?.currentLat);
  // The current position wins over the stored one, which serves when none is passed.
  expect(asked).toEqual([37.7, 40.7]);
  // `nearby` has no stored position, so the origin falls back to home and no coordinates are sent.
  expect(queryOfFilter({ distance: nearby }).distance).toEqual({
    distanceFrom: "home",
    maxDistance: 5,
  });
});

test("the parts of a day decide whether the worker is free all day, or not at all", () => {
  const notMornings = togglePart(wholeDay(true), "morningSelected");
  expect(notMornings).toMatchObject({ allHoursSelected: false, notAvailableSelected: false });
  // Selecting the fourth part again restores the all-day mark by itself.
  expect(togglePart(notMornings, "morningSelected")).toEqual(wholeDay(true));
  const mornings = togglePart(wholeDay(false), "morningSelected");
  expect(mornings).toMatchObject({ notAvailableSelected: false, eveningSelected: false });
  expect(togglePart(mornings, "morningSelected")).toEqual(wholeDay(false));
});

test("offers stand below their days, or the best paid first and of equals the latest", () => {
  const item = (rate: number, startsAt: string, locationTimezone = "America/New_York") => ({
    offer: { rate },
    gig: { startsAt, locationTimezone },
  });
  // 04:30 UTC is 23:30 on the evening before in New York, so this gig belongs to Monday.
  const monday = item(2000, "2024-03-05T04:30:00Z");
  const tuesday = item(2500, "2024-03-05T15:00:00Z");
  // 07:00 UTC is 23:00 on Monday in Los Angeles, though it starts later than the one above.
  const stillMonday = item(2000, "2024-03-05T07:00:00Z", "America/Los_Angeles");
  const items = [tuesday, stillMonday, monday];
  const [first, second] = ["Monday, March 4", "Tuesday, March 5"];
  expect(listByDay(items)).toEqual([first, monday, stillMonday, second, tuesday]);
  // Both Monday gigs pay 2000, so the later start goes first. The day headings follow their best
  // offer, which puts Tuesday on top.
  expect(listByDay(items, true)).toEqual([second, tuesday, first, stillMonday, monday]);
});
