/*
 * Gives the browser the same members as the phone's object, but both requests for the permission
 * just read the simulator's status, with no services check or accuracy rule.
 */
import { getLocation } from "../simulator/simulator.web";
import { storage } from "../storage/storage";
import type { LocationStatus } from "./LocationPermission";

/** The sandbox's page gives and takes the permission. */
const read = async (): Promise<LocationStatus> => (await getLocation()).status;

export const LocationPermission = {
  requestPermission: read,
  readPermission: read,
  isGranted: (status: string | null | undefined) => status === "granted",
  handleCurrentLocation: () => storage.get("location"),
};
