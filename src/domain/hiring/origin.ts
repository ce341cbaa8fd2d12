import type { PositionsFilter } from "#/domain/records/filters";
import type { Point } from "#/platform/location/point";

/** From where openings are measured. What isn't known gives way to the city of the profile. */
export function originOf(
  { distance }: PositionsFilter,
  { home, city }: { home: Point | null; city: Point },
): Point {
  const { distanceFrom, latitude, longitude, customCityLatitude, customCityLongitude } =
    distance ?? {};
  const point = (lat?: number, lng?: number) => (lat && lng ? { lat, lng } : null);
  const places = {
    home,
    current: point(latitude, longitude),
    city: point(customCityLatitude, customCityLongitude),
  };
  return places[distanceFrom ?? "city"] ?? city;
}
