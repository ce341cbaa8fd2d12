import {
  DEFAULT_RECURRENCE_OPTION,
  MIN_SHIFT_COUNT,
  type RECURRENCE_OPTIONS,
} from "#/domain/constants/booking";
import type { Day } from "#/domain/time/calendar";
import { getFirstDay, getFirstStandingDay, laterDay } from "./days";
import { proposeTimes, type ShiftHours } from "./hours";

export type Recurrence = (typeof RECURRENCE_OPTIONS)[number];

/** On which days a shift is booked, at what time, how often and for how many Pros. */
export type Schedule = {
  /** In their order, each once. A standing shift has only its first. */
  days: Day[];
  /** The same on each day. Null until a time is picked or proposed. */
  hours: ShiftHours | null;
  number: number;
  recurrence: Recurrence;
  /** In days, or -1 without an end. */
  recurrenceLength: number | null;
  /** For "Weekly on certain days": seven flags, Sunday first. */
  certainDays: boolean[];
  /** Whether one Pro is to take all days: a `MULTIDAY_TYPE` as a number, or null. */
  multidayType: number | null;
  /** What a standing shift has taken the place of. Another start makes it void. */
  replaced?: Pick<Schedule, "days" | "multidayType">;
};

/** `selectedDay` is the one that was open on the calendar. */
export const createSchedule = (
  selectedDay: Day | undefined,
  zone?: string | null,
  now?: Date,
): Schedule => {
  const first = getFirstDay(zone, now);
  return {
    days: [selectedDay ? laterDay(selectedDay, first) : first],
    hours: null,
    number: MIN_SHIFT_COUNT,
    recurrence: DEFAULT_RECURRENCE_OPTION,
    recurrenceLength: null,
    certainDays: Array(7).fill(false),
    multidayType: null,
  };
};

export const isStanding = ({ recurrence }: Pick<Schedule, "recurrence">) =>
  recurrence !== DEFAULT_RECURRENCE_OPTION;

/** Several Pros for several days are ordered one after the other. */
export const canAddDays = (schedule: Schedule) => !isStanding(schedule) && schedule.number === 1;
export const canAddPros = ({ days }: Schedule) => days.length === 1;

export const canBeMultiday = (schedule: Schedule) =>
  !isStanding(schedule) && schedule.days.length > 1;

/** With the first days the hours are proposed too. */
export function setDays(
  schedule: Schedule,
  days: Day[],
  zone?: string | null,
  now?: Date,
): Schedule {
  const [first = "", ...others] = [...days].sort();
  const start = schedule.hours
    ? { day: first, hours: schedule.hours }
    : proposeTimes(first, zone, now);
  return untickMultiday({
    ...schedule,
    replaced: undefined,
    hours: start.hours,
    days: [...new Set([start.day, ...others])].sort(),
  });
}

export function setRecurrence(
  schedule: Schedule,
  recurrence: Recurrence,
  zone?: string | null,
  now?: Date,
): Schedule {
  const { replaced = schedule, number } = schedule;
  if (!isStanding({ recurrence })) {
    const { days, multidayType } = replaced;
    // More Pros may be wanted by now, and several days would order them for each.
    const held = number === 1 ? days : days.slice(0, 1);
    return untickMultiday({
      ...schedule,
      recurrence,
      days: held,
      multidayType,
      replaced: undefined,
    });
  }
  const [first = ""] = schedule.days;
  const days = [laterDay(first, getFirstStandingDay(zone, now))];
  return untickMultiday({ ...schedule, recurrence, days, replaced });
}

/** A set that is no longer offered is no longer wanted. */
const untickMultiday = (schedule: Schedule): Schedule =>
  canBeMultiday(schedule) ? schedule : { ...schedule, multidayType: null };
