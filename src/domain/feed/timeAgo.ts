import { strings } from "#/strings/tableB";
import { at, DAY, HOUR, type Instant, MINUTE, SECOND } from "../time/instant";

/** The feed service writes its times in UTC, without saying so. */
export const utc = (time: string) => (/Z|[+-]\d\d:?\d\d$/.test(time) ? time : `${time}Z`);

/** From the greatest number that is still told in the unit before. */
const units = [
  { letter: "s", length: SECOND, below: 45 },
  { letter: "m", length: MINUTE, below: 45 },
  { letter: "h", length: HOUR, below: 22 },
  { letter: "d", length: DAY, below: 26 },
  { letter: "M", length: (365.2425 / 12) * DAY, below: 11 },
  { letter: "Y", length: 365.2425 * DAY, below: Number.POSITIVE_INFINITY },
];

function writeDistance(distance: number) {
  for (const { letter, length, below } of units) {
    const number = Math.max(1, Math.round(distance / length));
    if (number < below) return `${number}${letter}`;
  }
  return "";
}

/** "5m ago", or "5m". */
export function activityGetTimeAgo(
  time: string,
  now: Instant = new Date(),
  { shouldHideAgo = false } = {},
) {
  const age = at(now) - at(utc(time));
  if (Number.isNaN(age)) return "";
  const distance = writeDistance(Math.abs(age));
  if (age < 0) return `in ${distance}`;
  if (shouldHideAgo) return distance;
  return strings.getLanguage() === "es" ? `Hace ${distance}` : `${distance} ago`;
}
