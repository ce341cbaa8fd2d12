import { calculatePoints } from "#/domain/places/distance";
import { milesTo as findMilesTo } from "#/domain/places/milesTo";
import type { Point } from "#/platform/location/point";

/** From "37.77,-122.41". */
export function pointOf(text: unknown): Point {
  const [lat = 0, lng = 0] = String(text).split(",").map(Number);
  return { lat, lng };
}

/** An unknown place is far away. */
export const milesTo = (...places: Parameters<typeof findMilesTo>) =>
  Number(findMilesTo(...places) ?? Number.POSITIVE_INFINITY);

/** Streets are a third longer than the straight line. `speed` is in miles an hour. */
export const minutesBetween = (from: Point, to: Point, speed: number) =>
  Math.max(1, Math.round((Number(calculatePoints(from, to)) * 1.3 * 60) / speed));

export function durationOf(minutes: number) {
  const hours = Math.floor(minutes / 60);
  const inHours = hours === 0 ? "" : hours === 1 ? "1 hour " : `${hours} hours `;
  return { value: minutes * 60, text: `${inHours}${minutes % 60} mins` };
}

/** Along the blocks, not through the houses. */
export function wayBetween(from: Point, to: Point): Point[] {
  const steps = 6;
  const way: Point[] = [from];
  for (let step = 1; step <= steps; step += 1) {
    const part = step / steps;
    const lng = from.lng + (to.lng - from.lng) * part;
    const last = way.at(-1) ?? from;
    way.push({ lat: last.lat, lng }, { lat: from.lat + (to.lat - from.lat) * part, lng });
  }
  return way;
}

/** As the map services write a route: five decimals, each point relative to the last. */
export function encodeRoute(points: Point[]): string {
  let last = { lat: 0, lng: 0 };
  const write = (value: number) => {
    let rest = value < 0 ? ~(value << 1) : value << 1;
    let text = "";
    while (rest >= 32) {
      text += String.fromCharCode((32 | (rest & 31)) + 63);
      rest >>= 5;
    }
    return text + String.fromCharCode(rest + 63);
  };
  return points
    .map((point) => {
      const now = { lat: Math.round(point.lat * 1e5), lng: Math.round(point.lng * 1e5) };
      const text = write(now.lat - last.lat) + write(now.lng - last.lng);
      last = now;
      return text;
    })
    .join("");
}
