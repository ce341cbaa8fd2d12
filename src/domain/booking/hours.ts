import { MIN_BOOKING_LEAD_HOURS } from "#/domain/constants/booking";
import type { Shift } from "#/domain/records/shift";
import { type Day, dayIn, daysBetween, moveDay } from "#/domain/time/calendar";
import { inZone } from "#/domain/time/inZone";

/** A time of day, such as "14:30". Texts sort and compare as the times do. */
export type Clock = string;

/**
 * When a shift starts and ends on the clock of its location. It is no `Date`, since the phone's clock
 * may skip an hour that the location has.
 */
export type ShiftHours = { start: Clock; end: Clock; endsNextDay: boolean };

const asClock = "HH:mm";
const DEFAULT_LENGTH_HOURS = 8;

/** The end stays where it is on the clock, within a day after the start. */
export const startAt = ({ end, endsNextDay }: ShiftHours, start: Clock): ShiftHours => ({
  start,
  end,
  endsNextDay: end < start || (end === start && endsNextDay),
});

export const endAt = ({ start }: ShiftHours, end: Clock): ShiftHours => ({
  start,
  end,
  endsNextDay: end < start,
});

const minutesOf = (clock: Clock) => Number(clock.slice(0, 2)) * 60 + Number(clock.slice(3));

export const getLengthHours = ({ start, end, endsNextDay }: ShiftHours) =>
  (minutesOf(end) - minutesOf(start)) / 60 + (endsNextDay ? 24 : 0);

/**
 * What the form proposes before any time was picked. For today that is the next full hour for which
 * there is still time, which late in the evening means tomorrow.
 */
export function proposeTimes(day: Day, zone?: string | null, now = new Date()) {
  const first = inZone(now, zone).add(MIN_BOOKING_LEAD_HOURS, "hours");
  const soon = first.clone().subtract(1, "ms").startOf("hour").add(1, "hour");
  const wall = day === dayIn(zone, now) ? soon.format(`YYYY-MM-DD ${asClock}`) : `${day} 06:00`;
  const start = inZone(wall, "UTC");
  const end = start.clone().add(DEFAULT_LENGTH_HOURS, "hours");
  return readTimes({ startsAt: start.toISOString(), endsAt: end.toISOString() }, "UTC");
}

/** A shift on this day, as the servers write it. */
export const getTimes = (day: Day, hours: ShiftHours, zone?: string | null) => ({
  startsAt: inZone(`${day} ${hours.start}`, zone).toISOString(),
  endsAt: inZone(`${moveDay(day, Number(hours.endsNextDay))} ${hours.end}`, zone).toISOString(),
});

/**
 * The same for a shift that is changed. What nobody touched stays as it is: in the night when the clocks
 * go back, one reading stands for two hours.
 */
export function changeTimes(
  shift: Pick<Shift, "startsAt" | "endsAt">,
  day: Day,
  hours: ShiftHours,
  zone?: string | null,
) {
  const last = readTimes(shift, zone);
  const { startsAt, endsAt } = getTimes(day, hours, zone);
  const isSameDay = day === last.day;
  const isEndSame = hours.end === last.hours.end && hours.endsNextDay === last.hours.endsNextDay;
  return {
    startsAt: isSameDay && hours.start === last.hours.start ? shift.startsAt : startsAt,
    endsAt: isSameDay && isEndSame ? shift.endsAt : endsAt,
  };
}

/** The day and the hours of a shift that the servers know. */
export function readTimes(
  { startsAt, endsAt }: Pick<Shift, "startsAt" | "endsAt">,
  zone?: string | null,
) {
  const day = dayIn(zone, startsAt);
  const hours: ShiftHours = {
    start: inZone(startsAt, zone).format(asClock),
    end: inZone(endsAt, zone).format(asClock),
    endsNextDay: daysBetween(day, dayIn(zone, endsAt)) > 0,
  };
  return { day, hours };
}

/** "02:30 PM". */
export const formatClock = (clock: Clock, format = "hh:mm A") =>
  inZone(`2000-01-01 ${clock}`, "UTC").format(format);
