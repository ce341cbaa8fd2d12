import {
  getForegroundPermissionsAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
} from "expo-location";
import { device } from "../device/device";
import { storage } from "../storage/storage";

/** "unavailable" on an iPhone and "restricted" on Android: the phone's location is switched off. */
export type LocationStatus = "granted" | "denied" | "undetermined" | "unavailable" | "restricted";

type Ask = typeof requestForegroundPermissionsAsync;

/** Whether the app may follow the worker's position, and where the worker was last. */
export const LocationPermission = {
  /** Asks the user, unless they have already decided. It always answers. */
  requestPermission: () => find(requestForegroundPermissionsAsync),

  /** What the user has decided so far. An iPhone asks again once "Allow Once" has run out. */
  readPermission: () =>
    find(device.os === "ios" ? requestForegroundPermissionsAsync : getForegroundPermissionsAsync),

  isGranted: (status: string | null | undefined) => status === "granted",

  /** The last position as JSON, or null. */
  handleCurrentLocation: () => storage.get("location"),
};

/** A rough position, which the user can share too, doesn't tell whether they are at work: it counts as none. */
const find = (ask: Ask): Promise<LocationStatus> =>
  (device.os === "ios" ? findOnIPhone(ask) : findOnAndroid(ask)).catch(() => "denied");

async function findOnIPhone(ask: Ask) {
  // Otherwise the phone would ask to switch its location on.
  if (!(await hasServicesEnabledAsync())) return "unavailable";
  const { status, ios } = await ask();
  return ios?.accuracy === "reduced" ? "denied" : status;
}

async function findOnAndroid(ask: Ask) {
  const { status, android } = await ask();
  if (!(await hasServicesEnabledAsync())) return "restricted";
  return android?.accuracy === "coarse" ? "denied" : status;
}
