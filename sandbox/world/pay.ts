import { EMPLOYMENT_TYPE } from "#/domain/constants/shifts";
import type { Shift, W2RateRow } from "#/domain/records/shift";
import { HOUR } from "#/domain/time/instant";
import { PRICING } from "./vocabulary";

/** What a role earns, in cents per hour. */
export const payRate = (role: number) => 1500 + 5 * role;

/** What the business pays for it, in cents per hour. */
export const bookingRate = (role: number) => Math.round(payRate(role) * 1.4);

/** In so many days everybody needs help. */
const HIGH_DEMAND_IN_DAYS = 10;

/** What it costs at this moment: late orders cost more. */
export function priceOf(role: number, startsAt: string, now = Date.now()) {
  const hours = (Date.parse(startsAt) - now) / HOUR;
  const [type, factor] =
    hours < 24
      ? [PRICING.SAME_DAY, 1.2]
      : hours < 48
        ? [PRICING.NEXT_DAY, 1.1]
        : Math.floor(hours / 24) === HIGH_DEMAND_IN_DAYS
          ? [PRICING.HOLIDAY_SCHEDULED, 1.3]
          : [PRICING.STANDARD, 1];
  return { type, rate: Math.round(bookingRate(role) * factor) };
}

export const hoursBetween = (start: string, end: string) =>
  Math.round((Date.parse(end) - Date.parse(start)) / 36_000) / 100;

/** An employee's pay: more after 8 hours, and twice as much after 12. */
export function w2Rates(rate: number, hours: number): W2RateRow[] {
  const rows: W2RateRow[] = [
    { name: "RATE", rate, hours: Math.min(hours, 8), appliedMultiplier: 1 },
    {
      name: "OVERTIME_RATE",
      rate: Math.round(rate * 1.5),
      hours: Math.min(hours, 12) - 8,
      appliedMultiplier: 1.5,
    },
    { name: "DOUBLETIME_RATE", rate: rate * 2, hours: hours - 12, appliedMultiplier: 2 },
  ];
  return rows.filter((row) => (row.hours ?? 0) > 0);
}

type Paid = Pick<Shift, "employmentType" | "startsAt" | "endsAt"> & { rate: number };

/** Only employees are paid by them. */
export const ratesOf = ({ employmentType, rate, startsAt, endsAt }: Paid) =>
  employmentType === EMPLOYMENT_TYPE.W2 ? w2Rates(rate, hoursBetween(startsAt, endsAt)) : [];
