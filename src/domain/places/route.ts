import type { Point } from "#/platform/location/point";

/** Reads a route as the map services write it: five decimals, each point relative to the last. */
export function decodePolyline(text: string): Point[] {
  const points: Point[] = [];
  let index = 0;
  let lat = 0;
  let lng = 0;
  function next() {
    let value = 0;
    let shift = 0;
    let chunk: number;
    do {
      chunk = text.charCodeAt(index) - 63;
      index += 1;
      value |= (chunk & 31) << shift;
      shift += 5;
    } while (chunk >= 32);
    return value & 1 ? ~(value >> 1) : value >> 1;
  }
  while (index < text.length) {
    lat += next();
    lng += next();
    points.push({ lat: lat / 1e5, lng: lng / 1e5 });
  }
  return points;
}

/** The part of the world that a map shows: its middle, and its size in degrees. */
export type Region = {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
};

/** Room for the pins, which stand above their points. */
const MARGIN = 2.5;

/** Both ends of the way fit into the map. Without an origin it shows the block around the place. */
export function frame(place: Point, origin: Point | null, aspectRatio: number): Region {
  const span = origin
    ? Math.max(
        2 * Math.abs(place.lat - origin.lat),
        (2 * Math.abs(place.lng - origin.lng)) / aspectRatio,
      )
    : 0;
  const latitudeDelta = span * MARGIN || 0.005;
  return {
    latitude: place.lat - latitudeDelta * 0.05,
    longitude: place.lng,
    latitudeDelta,
    longitudeDelta: latitudeDelta * aspectRatio,
  };
}
