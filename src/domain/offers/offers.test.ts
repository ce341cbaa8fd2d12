import type { DayAvailability } from "#/domain/records/offersFilter";
import { getAvailabilityString } from "./availability";
import { getDistanceFilterString, getQueryStr } from "./filterQuery";

const never: DayAvailability = {
  notAvailableSelected: true,
  allHoursSelected: false,
  morningSelected: false,
  afternoonSelected: false,
  eveningSelected: false,
  lateNightSelected: false,
};

test("the phone's position is sent only if distances count from there", () => {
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
  const query = getQueryStr({ tue: { ...never, eveningSelected: true }, thu: never });
  const frames = new URLSearchParams(query).getAll("dayFrames");
  expect(frames).toHaveLength(21);
  expect(frames.slice(0, 4)).toEqual(["sun_morn", "sun_aft", "sun_eve", "sun_late"]);
  expect(frames.filter((frame) => frame.startsWith("tues"))).toEqual(["tues_eve"]);
  expect(query).not.toContain("thur");
  const always = { sun: never, mon: never, tue: never, wed: never, thu: never };
  expect(getQueryStr({ ...always, fri: never, sat: never })).toBe("dayFrames=");
});

test("a day's text names the free parts", () => {
  expect(getAvailabilityString({})).toBe("All Hours");
  expect(getAvailabilityString(never)).toBe("Not Available");
  const free = { ...never, notAvailableSelected: false, morningSelected: true };
  expect(getAvailabilityString({ ...free, eveningSelected: true })).toBe("Morning • Evening");
  expect(getAvailabilityString({ ...free, morningSelected: false })).toBe("");
});
