import { appInfo } from "#/platform/build/appInfo";
import type { Position } from "#/platform/location/watchPosition";
import type { Call } from "../api/call";
import { path } from "../api/path";
import { json, request } from "../api/request";

type Place = Partial<Position> & Pick<Position, "lat" | "lng">;

/** Tells where the worker is, so that the business sees them coming. */
export const uploadLocation = request(
  "UPLOAD_LOCATION",
  (userId: number, { lat, lng, timestamp = Date.now(), ...additionalGeo }: Place): Call => ({
    locationService: true,
    endpoint: path`api/users/${userId}/locations`,
    method: "POST",
    headers: json,
    body: {
      latitude: String(lat),
      longitude: String(lng),
      originalTimestamp: new Date(timestamp).toISOString(),
      meta: { appVersion: appInfo.version, additionalGeo },
    },
  }),
);
