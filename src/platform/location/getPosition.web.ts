import { getLocation } from "../simulator.web";

/** Where the simulated phone is, or null when the app may not know. */
export async function getPosition(): Promise<{ lat: number; lng: number } | null> {
  const { status, lat, lng } = await getLocation();
  return status === "granted" ? { lat, lng } : null;
}
