/*
 * Computes the great-circle distance between two points by the haversine formula, in miles.
 */
import type { Point } from "#/platform/location/point";

const EARTH_RADIUS_IN_MILES = 3958.8;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The miles between two points on the globe, with one decimal. */
export function calculatePoints(a: Point | null | undefined, b: Point | null | undefined) {
  // A missing point gives the number 0, while measured distances are texts such as "0.0".
  if (!a || !b) return 0;
  const haversine = (angle: number) => Math.sin(radians(angle) / 2) ** 2;
  const chord =
    haversine(b.lat - a.lat) +
    Math.cos(radians(a.lat)) * Math.cos(radians(b.lat)) * haversine(b.lng - a.lng);
  // Rounding can lift the root slightly above 1, where `asin` would give NaN.
  return (2 * EARTH_RADIUS_IN_MILES * Math.asin(Math.min(1, Math.sqrt(chord)))).toFixed(1);
}
