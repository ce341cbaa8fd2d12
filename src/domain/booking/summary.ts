import { WEEK_DATE, WEEKLY_ON_CERTAIN_DAYS } from "#/domain/constants/booking";
import type { Location } from "#/domain/records/organization";
import { type Day, moveDay, weekdayOf } from "#/domain/time/calendar";
import { inZone } from "#/domain/time/inZone";
import { recurrenceDuration } from "#/domain/time/recurrenceDuration";
import type { AttireChoice } from "./attire";
import type { OnsiteContactOption } from "./contacts";
import { getTimes, type ShiftHours } from "./hours";
import { isStanding, type Schedule } from "./schedule";

/** An order that passed the checks of the form. The summary prices it and sends it. */
export type BookingSummary = {
  shiftDates: { startsAt: string; endsAt: string; numShifts: number }[];
  role: number;
  contact: OnsiteContactOption;
  shiftMemo: string;
  /** Only for a standing shift, whose first occurrence is the only date. */
  recurrence?: BookingRecurrence;
  requiredAttire: number | null;
  requiredAttireName: string;
  requiredAttireDescription: string | null;
  customAttireDescription: string;
  inMultidaySet: boolean;
  multidayType: number | null;
};

/** What is chosen beside the price. */
export type SummaryChoices = {
  startEndCodeRequired: boolean;
  /** A `SHIFT_EXCLUSIVITY_TYPE`, or null for all Pros. */
  exclusivityType: number | null;
  /** For other days another promo code may fit. */
  removedPromoId?: number;
};

export type BookingRecurrence = {
  start: string;
  /** Null without an end. */
  end: string | null;
  /** "2 weeks (01/10 - 01/23)". */
  length: string;
  /** Seven flags of 0 or 1, Sunday first. */
  days: number[];
};

type Order = {
  schedule: Schedule & { hours: ShiftHours };
  role: number;
  contact: OnsiteContactOption;
  memo: string;
  attire: AttireChoice;
};

export function createSummary(
  { schedule, role, contact, memo, attire }: Order,
  { timezone }: Pick<Location, "timezone">,
): BookingSummary {
  const { hours, number, multidayType } = schedule;
  return {
    shiftDates: getWorkedDays(schedule).map((day) => ({
      ...getTimes(day, hours, timezone),
      numShifts: number,
    })),
    role,
    contact,
    shiftMemo: memo,
    recurrence: isStanding(schedule) ? createRecurrence(schedule, timezone) : undefined,
    requiredAttire: attire.id,
    requiredAttireName: attire.name,
    requiredAttireDescription: attire.description,
    customAttireDescription: attire.customAttire,
    inMultidaySet: multidayType !== null,
    multidayType,
  };
}

/** A standing shift has only its first one, which may come some days after its start. */
export function getWorkedDays({ days, recurrence, certainDays }: Schedule): Day[] {
  const [first = ""] = days;
  if (recurrence !== WEEKLY_ON_CERTAIN_DAYS) return days;
  const week = certainDays.map((_, count) => moveDay(first, count));
  return [week.find((day) => certainDays[weekdayOf(day)]) ?? first];
}

function createRecurrence(schedule: Schedule, zone: string): BookingRecurrence {
  const [first = ""] = schedule.days;
  const length = getLength(schedule);
  const isEndless = !length || length.value < 0;
  return {
    start: inZone(first, zone).toISOString(),
    end: isEndless
      ? null
      : inZone(moveDay(first, length.value - 1), zone)
          .endOf("day")
          .toISOString(),
    length: length?.length ?? "",
    days:
      schedule.recurrence === WEEKLY_ON_CERTAIN_DAYS
        ? schedule.certainDays.map(Number)
        : Array(7).fill(1),
  };
}

/** The chosen one of the lengths that a standing shift can have from its first day. */
export const getLength = ({ days, recurrenceLength }: Schedule) =>
  recurrenceDuration(days[0]).find(({ value }) => value === recurrenceLength);

/** "Mon, Wed". */
export const listWeekdays = (days: readonly (number | boolean)[]) =>
  WEEK_DATE.filter((_, index) => days[index])
    .map(({ name }) => name)
    .join(", ");

/** On which days of the week a standing shift comes back. */
export function getRecurrenceText({ days }: Pick<BookingRecurrence, "days">) {
  if (days.every(Boolean)) return "Daily";
  const isWeekday = days.every((isOn, index) => Boolean(isOn) === (index > 0 && index < 6));
  return isWeekday ? "Every weekday" : `Weekly on ${listWeekdays(days)}`;
}
