import { geocodeWithGoogle } from "./googleMaps";
import { geocodeWithPhone } from "./phoneGeocoder";
import type { Point } from "./point";

/**
 * Finds out where an address lies, best match first. Where the phone can't tell, Google is asked with
 * the given key. Empty when nobody knows, null when nobody answers.
 */
export async function geocode(
  address: string,
  key?: string,
): Promise<{ position: Point }[] | null> {
  const ownPoints = await geocodeWithPhone(address).catch(() => []);
  const points = ownPoints.length > 0 ? ownPoints : await geocodeWithGoogle(address, key);
  return points?.map((position) => ({ position })) ?? null;
}
