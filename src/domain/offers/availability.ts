import type { DayAvailability } from "#/domain/records/offersFilter";
import { strings } from "#/strings/tableA";

/** "Morning • Evening": when the worker is free on one day. */
export function getAvailabilityString({
  notAvailableSelected = false,
  allHoursSelected = true,
  morningSelected = true,
  afternoonSelected = true,
  eveningSelected = true,
  lateNightSelected = true,
}: DayAvailability): string {
  if (notAvailableSelected) return strings.not_available;
  if (allHoursSelected) return strings.all_hours;
  const parts = [
    morningSelected && strings.morning,
    afternoonSelected && strings.afternoon,
    eveningSelected && strings.evening,
    lateNightSelected && strings.late_night,
  ];
  return parts.filter(Boolean).join(" • ");
}
