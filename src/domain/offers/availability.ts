/*
 * Holds the rules that keep a day's marks in step, and reads them back for one day or a whole
 * week. The two summary marks are derived from the four parts whenever a part is toggled, so a new
 * part has to be added to `dayParts`, `wholeDay` and the text alike. A missing day counts as free.
 */
import type { Availability, DayAvailability, DayKey } from "#/domain/records/filters";
import { strings } from "#/strings/tableA";

export const dayKeys: readonly DayKey[] = ["sun", "mon", "tue", "wed", "thu", "fri", "sat"];

export const wholeDay = (isFree: boolean): DayAvailability => ({
  notAvailableSelected: !isFree,
  allHoursSelected: isFree,
  morningSelected: isFree,
  afternoonSelected: isFree,
  eveningSelected: isFree,
  lateNightSelected: isFree,
});

export const dayParts = [
  "morningSelected",
  "afternoonSelected",
  "eveningSelected",
  "lateNightSelected",
] as const;

/** The other marks follow: without any part the worker isn't free, with all four they are all day. */
export function togglePart(day: DayAvailability, part: (typeof dayParts)[number]): DayAvailability {
  const toggled = { ...day, [part]: !day[part] };
  // Counted after the flip: from a whole day, one toggle leaves 3 of 4, so both summary marks are
  // false.
  const free = dayParts.filter((one) => toggled[one]).length;
  return {
    ...toggled,
    notAvailableSelected: free === 0,
    allHoursSelected: free === dayParts.length,
  };
}

/**
 * An empty week is therefore free on all seven days, and `isNeverFree` is false for it.
 */
const everyDay = (week: Availability, isSo: (day: DayAvailability) => boolean) =>
  dayKeys.every((key) => isSo(week[key] ?? wholeDay(true)));

export const isAlwaysFree = (week: Availability) =>
  everyDay(week, ({ allHoursSelected }) => Boolean(allHoursSelected));

export const isNeverFree = (week: Availability) =>
  everyDay(week, ({ notAvailableSelected }) => Boolean(notAvailableSelected));

/** "Morning • Evening": when the worker is free on one day. */
export function getAvailabilityString({
  notAvailableSelected = false,
  allHoursSelected = true,
  morningSelected = true,
  afternoonSelected = true,
  eveningSelected = true,
  lateNightSelected = true,
}: DayAvailability): string {
  // The summary marks win over the parts, and this one comes first.
  if (notAvailableSelected) return strings.not_available;
  if (allHoursSelected) return strings.all_hours;
  // Unselected parts become false and are filtered out before joining.
  const parts = [
    morningSelected && strings.morning,
    afternoonSelected && strings.afternoon,
    eveningSelected && strings.evening,
    lateNightSelected && strings.late_night,
  ];
  return parts.filter(Boolean).join(" • ");
}
