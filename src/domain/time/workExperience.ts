/*
 * Turns the gap between two months into a short text, leaving out a part that is zero.
 */
import { strings } from "#/strings/tableB";
import { DAY } from "./instant";
import { readMonth } from "./inZone";

const AVERAGE_MONTH = 30.436875 * DAY;

/** How long somebody worked somewhere, from and until a month like "Jan 2019". */
export function getWorkExperienceDurationString(from: string, to: string): string {
  // Rounds up: 365 days are 11.99 average months and become 12, or one year.
  const total = Math.ceil(readMonth(to).diff(readMonth(from)) / AVERAGE_MONTH);
  // Also catches NaN, which `total <= 0` would let through.
  if (!(total > 0)) return "";
  const years = Math.floor(total / 12);
  const months = total % 12;
  const parts = [
    years > 0 && `${years} ${years === 1 ? strings.year_short : strings.years_short}`,
    months > 0 && `${months} ${months === 1 ? strings.month_short : strings.months_short}`,
  ];
  return parts.filter(Boolean).join(" ");
}
