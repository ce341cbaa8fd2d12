import { geocodeAsync } from "expo-location";
import type { Point } from "./point";

/** The phone's own search for an address. On Android it fails until the location is shared. */
export async function geocodeWithPhone(address: string): Promise<Point[]> {
  const found = await geocodeAsync(address);
  return found.map(({ latitude, longitude }) => ({ lat: latitude, lng: longitude }));
}
