import type { PositionsFilter } from "#/domain/records/filters";
import type { Point } from "#/platform/location/point";

/** From where openings are measured. What isn't known gives way to the city of the profile. */
export function originOf(
  { distance }: PositionsFilter,
  { home, current, city }: { home: Point | null; current: Point | null; city: Point },
): Point {
  const { distanceFrom, latitude, longitude, customCityLatitude, customCityLongitude } =
    distance ?? {};
  const point = (lat?: number, lng?: number) => (lat && lng ? { lat, lng } : null);
  const places = {
    home,
    // The filter keeps where the phone was when it was set.
    current: current ?? point(latitude, longitude),
    city: point(customCityLatitude, customCityLongitude),
  };
  return places[distanceFrom ?? "city"] ?? city;
}
