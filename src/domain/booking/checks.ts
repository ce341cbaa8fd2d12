/*
 * Decides whether a schedule can be booked and answers in text for the user, where an empty string
 * means yes. getRefusal asks about the market, the start and length, standing shifts and multiday
 * sets in that order, and returns the first objection. The unusual lengths and early starts are
 * only flagged, never refused.
 */
import {
  EARLY_START,
  EXTENDED_LEAD_REGION_ID,
  EXTENDED_MIN_BOOKING_LEAD_HOURS,
  LONG_SHIFT_HOURS,
  MAX_MULTIDAY_SHIFTS,
  MAX_MULTIDAY_SPAN_DAYS,
  MIN_BOOKING_LEAD_HOURS,
  MIN_SHIFT_LENGTH_HOURS,
  SHORT_SHIFT_HOURS,
  WEEKLY_ON_CERTAIN_DAYS,
} from "#/domain/constants/booking";
import type { Location } from "#/domain/records/organization";
import { daysBetween } from "#/domain/time/calendar";
import { at, HOUR } from "#/domain/time/instant";
import { inZone } from "#/domain/time/inZone";
import { getFirstStandingDay } from "./days";
import { getLengthHours, getTimes, type ShiftHours } from "./hours";
import { notServed } from "./notServed";
import { isStanding, type Schedule } from "./schedule";

type Place = Partial<Pick<Location, "regionId" | "timezone">>;

/** What is wrong with the length of a shift. Empty if nothing is. */
export const getLengthWarning = (hours: ShiftHours) =>
  getLengthHours(hours) < MIN_SHIFT_LENGTH_HOURS
    ? `Minimum shift length is ${MIN_SHIFT_LENGTH_HOURS} hours`
    : "";

/** The same for its start, on the first of its days. */
export function getTimeWarning({ days: [first = ""], hours }: Schedule, place: Place, now: Date) {
  // Without hours there is nothing to measure; isScheduleComplete is what tells that they are
  // missing.
  if (!hours) return "";
  const lead =
    place.regionId === EXTENDED_LEAD_REGION_ID
      ? EXTENDED_MIN_BOOKING_LEAD_HOURS
      : MIN_BOOKING_LEAD_HOURS;
  const { startsAt } = getTimes(first, hours, place.timezone);
  // A start exactly at the limit passes: at 9:00 with a lead of 2 hours, 11:00 is accepted.
  if (at(now) + lead * HOUR > at(startsAt))
    return `Shift start time must be at least ${lead} hours out.`;
  return getLengthWarning(hours);
}

/** Why this can't be booked. Empty if it can. */
export function getRefusal(schedule: Schedule, place: Place, now = new Date()): string {
  if (!place.regionId) return notServed;
  const warning = getTimeWarning(schedule, place, now);
  if (warning) return warning;
  const { days, hours } = schedule;
  // First and last are taken by position, so the days have to be in order.
  const first = days[0] ?? "";
  const last = days.at(-1) ?? "";
  if (hours && isStanding(schedule)) {
    const { startsAt } = getTimes(first, hours, place.timezone);
    const midnight = inZone(getFirstStandingDay(place.timezone, now), place.timezone);
    // Midnight itself is refused too, so a start at 00:15 that day is accepted.
    if (at(startsAt) <= midnight.valueOf())
      return "Can not book standing shifts same-day or next-day";
  }
  // Null means that the days are booked singly, so six of them pass.
  if (schedule.multidayType === null) return "";
  if (days.length > MAX_MULTIDAY_SHIFTS)
    return "Can not book a multiday shift with more than five shifts";
  return daysBetween(first, last) > MAX_MULTIDAY_SPAN_DAYS
    ? "Can not book a multiday shift with first and last shifts longer than five weeks apart"
    : "";
}

/** Lengths that Pros or managers seldom mean. */
export function getUnusualLength(hours: ShiftHours): "shortShift" | "longShift" | null {
  const length = getLengthHours(hours);
  if (length > LONG_SHIFT_HOURS) return "longShift";
  return length < SHORT_SHIFT_HOURS ? "shortShift" : null;
}

/**
 * Compared as text, which needs hours padded to two digits.
 */
export const startsEarly = ({ start }: ShiftHours) => start < EARLY_START;

export const isScheduleComplete = ({ hours, recurrenceLength, ...schedule }: Schedule) =>
  hours !== null &&
  (!isStanding(schedule) || recurrenceLength !== null) &&
  (schedule.recurrence !== WEEKLY_ON_CERTAIN_DAYS || schedule.certainDays.includes(true));
