import { Accuracy, getCurrentPositionAsync } from "expo-location";
import type { Point } from "./point";

/** Where the phone is now, or null when it can't tell. */
export async function getPosition(): Promise<Point | null> {
  const fix = await getCurrentPositionAsync({ accuracy: Accuracy.High }).catch(() => null);
  return fix && { lat: fix.coords.latitude, lng: fix.coords.longitude };
}
