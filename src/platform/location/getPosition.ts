import { Accuracy, getCurrentPositionAsync } from "expo-location";

/** Where the phone is now, or null when it can't tell. */
export async function getPosition(): Promise<{ lat: number; lng: number } | null> {
  const fix = await getCurrentPositionAsync({ accuracy: Accuracy.High }).catch(() => null);
  return fix && { lat: fix.coords.latitude, lng: fix.coords.longitude };
}
