import { getLocation } from "../simulator/simulator.web";
import type { Point } from "./point";

/** Where the simulated phone is, or null when the app may not know. */
export async function getPosition(): Promise<Point | null> {
  const location = await getLocation().catch(() => null);
  return location?.status === "granted" ? { lat: location.lat, lng: location.lng } : null;
}
