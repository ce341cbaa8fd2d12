import { deviceTimeZone } from "#/platform/device/timeZone";
import type { Instant } from "./instant";
import { inZone } from "./inZone";

type Time = Instant | null | undefined;
type Zone = string | null;

/** Without a zone these write the time as the phone shows it. An absent time gives an empty text. */

export const formatTime = (time: Time, zone?: Zone, { format = "hh:mma" } = {}) =>
  time ? inZone(time, zone).format(format) : "";

export const formatDate = (time: Time, zone?: Zone, { format = "ddd MM/DD" } = {}) =>
  formatTime(time, zone, { format });

/** "Monday, March 4". */
export const formatDay = (time: Time, zone?: Zone) =>
  formatTime(time, zone, { format: "dddd, MMMM D" });

/** "(EST)" beside times that are not in the phone's zone. Without a zone it names the phone's. */
export function timezoneName(zone?: Zone, time: Instant = new Date()): string {
  return zone === deviceTimeZone() ? "" : `(${inZone(time, zone).format("z")})`;
}

/** The phone's zone, for a time on its own clock, where another one runs at the place. */
export function phoneZoneName(zoneOfPlace: Zone | undefined, time: Instant): string {
  const here = timezoneName(null, time);
  const there = zoneOfPlace ? timezoneName(zoneOfPlace, time) : "";
  return there && there !== here ? here : "";
}
