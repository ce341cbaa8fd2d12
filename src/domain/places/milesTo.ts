import type { Location } from "#/domain/records/organization";
import type { Point } from "#/platform/location/point";
import { calculatePoints } from "./distance";

export type Workplace = Pick<Location, "locationLatitude" | "locationLongitude">;

/** "2.4" miles from there to the workplace, or null if either place is unknown. */
export function milesTo(
  workplace: Partial<Workplace> | null | undefined,
  from: Point | null | undefined,
): string | null {
  const { locationLatitude: lat, locationLongitude: lng } = workplace ?? {};
  if (!lat || !lng || !from?.lat || !from.lng) return null;
  return String(calculatePoints({ lat, lng }, from));
}
