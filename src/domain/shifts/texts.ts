import type { Shift } from "#/domain/records/shift";
import { formatTime, timezoneName } from "#/domain/time/format";
import { strings } from "#/strings/tableB";

/** "9:05 AM - 5:00 PM (EST)", as the clock shows where the shift takes place. */
export function getScheduleText({
  startsAt,
  endsAt,
  locationTimezone,
}: Pick<Shift, "startsAt" | "endsAt" | "locationTimezone">): string {
  const format = { format: "h:mm A" };
  const start = formatTime(startsAt, locationTimezone, format) || "N/A";
  const end = formatTime(endsAt, locationTimezone, format);
  return `${start}${end && ` - ${end}`} ${timezoneName(locationTimezone, startsAt)}`.trim();
}

/** "Mon. Mar. 4 • 9:05 am - 5:00 pm (EST)". */
export function getDayAndTimes(
  { startsAt, endsAt, locationTimezone }: Pick<Shift, "startsAt" | "endsAt" | "locationTimezone">,
  location?: { timezone?: string | null } | null,
): string {
  const zone = locationTimezone || location?.timezone;
  const format = (time: string, pattern: string) => formatTime(time, zone, { format: pattern });
  // May is the whole word, so it takes no dot.
  const month = format(startsAt, "MMM").toLowerCase() === "may" ? "MMM" : "MMM.";
  const start = format(startsAt, `ddd. ${month} D • h:mm a`);
  return `${start} - ${format(endsAt, "h:mm a")} ${timezoneName(zone, startsAt)}`.trim();
}

/** "9:00a - 5:00p (EST)", short enough for a pill. */
export function getShortHours({
  startsAt,
  endsAt,
  locationTimezone: zone,
}: Pick<Shift, "startsAt" | "endsAt" | "locationTimezone">): string {
  const clock = (time: string) => formatTime(time, zone, { format: "h:mma" }).slice(0, -1);
  return `${clock(startsAt)} - ${clock(endsAt)} ${timezoneName(zone, startsAt)}`.trim();
}

/** The words above the amount: what is already earned, or how sure it is. */
export function getEarningsTitle({ hasEarnings = false, isCompleted = false, isGross = false }) {
  if (hasEarnings) return strings.earnings;
  if (isCompleted) return strings.gross_earnings;
  return isGross ? strings.estimated_gross_earnings : strings.estimated_earnings;
}
