/*
 * Builds the lengths a repeating shift can have, an open-ended one first and then 1 to 26 weeks,
 * with date ranges if a start day is given.
 */
import { inZone } from "./inZone";

type Duration = { value: number; length: string; dayFormatRange?: string };

/** How long a standing shift can be booked. `startDate` is a day like "2024-03-04". */
export function recurrenceDuration(startDate?: string): Duration[] {
  const weeks = Array.from({ length: 26 }, (_, index) => {
    const n = index + 1;
    const length = `${n} ${n === 1 ? "week" : "weeks"}`;
    if (!startDate) return { value: 7 * n, length, dayFormatRange: "" };
    const start = inZone(startDate);
    // Both ends count, so a day comes off: 2 weeks from 2024-03-04 end 13 days later, on 03/17.
    const end = start.clone().add(7 * n - 1, "days");
    const range = (pattern: string) => `${start.format(pattern)} - ${end.format(pattern)}`;
    const short = range(start.year() === end.year() ? "MM/DD" : "MM/DD/YY");
    return {
      value: 7 * n,
      length: `${length} (${short})`,
      dayFormatRange: `from ${range("MMM D, YYYY")}`,
    };
  });
  return [{ value: -1, length: "Indefinite" }, ...weeks];
}
