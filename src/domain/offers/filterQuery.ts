import type { Availability, DistanceFilter } from "#/domain/records/filters";

/** The parts of the query that ask for offers by the worker's own filter. */

export type DistanceQuery = Partial<Pick<DistanceFilter, "distanceFrom" | "maxDistance">> & {
  /** Where the phone is, if distances count from there. */
  currentLat?: number;
  currentLng?: number;
};

export function getDistanceFilterString(distance: DistanceQuery): string {
  const { distanceFrom = "", maxDistance = 0, currentLat = 0, currentLng = 0 } = distance;
  const position = distanceFrom === "current" ? `&lat=${currentLat}&lng=${currentLng}` : "";
  return `origin=${distanceFrom}&distance=${maxDistance}${position}`;
}

/** The filter's names for the days and their parts, with the server's. */
const days = [
  ["sun", "sun"],
  ["mon", "mon"],
  ["tue", "tues"],
  ["wed", "wed"],
  ["thu", "thur"],
  ["fri", "fri"],
  ["sat", "sat"],
] as const;
const frames = [
  ["morningSelected", "morn"],
  ["afternoonSelected", "aft"],
  ["eveningSelected", "eve"],
  ["lateNightSelected", "late"],
] as const;

/** A day or a part of it that the worker never touched counts as free. */
export function getQueryStr(availability: Availability): string {
  const free = days.flatMap(([key, day]) => {
    const { allHoursSelected = true, ...parts } = availability[key] ?? {};
    return frames
      .filter(([part]) => allHoursSelected || (parts[part] ?? true))
      .map(([, frame]) => `${day}_${frame}`);
  });
  return `dayFrames=${free.join("&dayFrames=")}`;
}
