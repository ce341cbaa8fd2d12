import { appInfo } from "#/platform/build/appInfo";
import type { Call } from "../api/call";
import { path } from "../api/path";
import { json, request } from "../api/request";
import type { Coordinate } from "./places";

/** Tells where the worker is, so that the business sees them coming. */
export const uploadLocation = request(
  "UPLOAD_LOCATION",
  (userId: number, { lat, lng, timestamp = Date.now(), ...additionalGeo }: Coordinate): Call => ({
    locationService: true,
    endpoint: path`api/users/${userId}/locations`,
    method: "POST",
    changesNothing: true,
    tellsOfPhone: true,
    headers: json,
    body: {
      latitude: String(lat),
      longitude: String(lng),
      originalTimestamp: new Date(timestamp).toISOString(),
      meta: { appVersion: appInfo.version, additionalGeo },
    },
  }),
);
