import type { Shift } from "#/domain/records/shift";
import { at, DAY, HOUR, type Instant, MINUTE, SECOND } from "#/domain/time/instant";
import { strings } from "#/strings/tableB";

type Times = Pick<Shift, "startsAt" | "endsAt" | "clockedInAt" | "clockedOutAt">;

const minuteOf = (time: Instant | null | undefined) => Math.floor(at(time) / MINUTE) * MINUTE;

/** Exact, as money needs them. */
export const getScheduledHours = ({ startsAt, endsAt }: Pick<Times, "startsAt" | "endsAt">) =>
  (at(endsAt) - at(startsAt)) / HOUR;

/** With two decimals. Who clocks in early starts on time; who clocks in late starts late. */
function hoursUntil(end: Instant, { startsAt, clockedInAt }: Times): number {
  const start = Math.max(minuteOf(startsAt), clockedInAt ? minuteOf(clockedInAt) : 0);
  return Math.round((Math.max(0, minuteOf(end) - start) / HOUR) * 100) / 100;
}

/** The hours until the scheduled end. */
export const getDuration = (work: Times) => hoursUntil(work.endsAt, work);

/** The recorded hours, which may come as text, or else those until the Pro clocked out. */
export const getShiftDuration = (shift: Times & Pick<Shift, "shiftDurationHours">) =>
  Number(shift.shiftDurationHours) || hoursUntil(shift.clockedOutAt || shift.endsAt, shift);

/**
 * The hours that are paid. Recorded ones of 0 mean that nothing is recorded yet, and then the schedule
 * counts, but not for a Pro who was sent home before the work began.
 */
export const getPaidHours = (shift: Times & Pick<Shift, "shiftDurationHours">) =>
  shift.clockedOutAt && getShiftDuration(shift) === 0
    ? 0
    : Number(shift.shiftDurationHours) || getScheduledHours(shift);

/** Nobody stops working before they began. Gigs are paid by the minute. */
export const isBeforeClockIn = (end: Instant, { clockedInAt }: Pick<Times, "clockedInAt">) =>
  minuteOf(end) < minuteOf(clockedInAt);

/** Only the largest unit: "5 minutes", "1 hour", "3 days". */
export function getDifferenceBetweenDatetimesString(one?: Instant | null, other?: Instant | null) {
  if (!one || !other) return "";
  const distance = Math.abs(at(one) - at(other));
  if (distance < HOUR) return strings.so_long(Math.floor(distance / MINUTE), "minute");
  if (distance < DAY) return strings.so_long(Math.floor(distance / HOUR), "hour");
  return strings.so_long(Math.floor(distance / DAY), "day");
}

const twoDigits = (n: number) => String(Math.floor(n)).padStart(2, "0");

/** "07:45". */
export const formatSpan = (span: number) =>
  `${twoDigits(span / HOUR)}:${twoDigits((span % HOUR) / MINUTE)}`;

/** "1:35", before or after a moment. */
export const formatMinutes = (span: number) =>
  `${Math.floor(Math.abs(span) / MINUTE)}:${twoDigits((Math.abs(span) % MINUTE) / SECOND)}`;

/**
 * "07:45:10" since the Pro clocked in. From a day on it counts the days that were begun, since nobody
 * works that long: they forgot to clock out.
 */
export function getTimeElapsed({ clockedInAt }: Pick<Shift, "clockedInAt">, now = new Date()) {
  if (!clockedInAt) return "00:00:00";
  const elapsed = Math.abs(at(now) - at(clockedInAt));
  if (elapsed >= DAY) return strings.count_days(Math.floor(elapsed / DAY) + 1);
  return `${formatSpan(elapsed)}:${twoDigits((elapsed % MINUTE) / SECOND)}`;
}

/** "3h 05m", up to now while there is no end. */
export function getShiftDurationString(start: Instant, end?: Instant | null, now = new Date()) {
  const span = at(end ?? now) - at(start);
  if (!(span >= 0)) return "";
  return `${Math.floor(span / HOUR)}h ${twoDigits((span % HOUR) / MINUTE)}m`;
}

/** In percent. It is below 0 before the start. */
export function getShiftProgressPercentage(start: Instant, end: Instant, now = new Date()) {
  if (at(now) >= at(end)) return 100;
  return 100 * (1 - (at(end) - at(now)) / (at(end) - at(start)));
}
