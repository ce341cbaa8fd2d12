import { hasServicesEnabledAsync, requestForegroundPermissionsAsync } from "expo-location";
import { device } from "../device";
import { storage } from "../storage";

/** "unavailable" on an iPhone and "restricted" on Android: the phone's location is switched off. */
export type LocationStatus = "granted" | "denied" | "undetermined" | "unavailable" | "restricted";

/** Whether the app may follow the worker's position, and where the worker was last. */
export const LocationPermission = {
  /** Asks the user, unless they have already decided. It always answers. */
  requestPermission: (): Promise<LocationStatus> =>
    (device.os === "ios" ? requestOnIPhone() : requestOnAndroid()).catch(() => "denied"),

  isGranted: (status: string | null | undefined) => status === "granted",

  /** The last position as JSON, or null. */
  handleCurrentLocation: () => storage.get("location"),
};

async function requestOnIPhone() {
  // Otherwise the phone would ask to switch its location on.
  if (!(await hasServicesEnabledAsync())) return "unavailable";
  return (await requestForegroundPermissionsAsync()).status;
}

async function requestOnAndroid() {
  const { status, android } = await requestForegroundPermissionsAsync();
  if (!(await hasServicesEnabledAsync())) return "restricted";
  // The user can also share a rough position, but that doesn't tell whether they are at work.
  return android?.accuracy === "coarse" ? "denied" : status;
}
