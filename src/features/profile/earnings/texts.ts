import { paydayOf } from "#/domain/time/days";
import { formatDate } from "#/domain/time/format";
import { at, isoDay } from "#/domain/time/instant";
import { readDay } from "#/domain/time/inZone";
import { strings } from "#/strings/tableA";

export const gigsCompleted = (gigs: number): [figure: string, verb: string] =>
  gigs === 1
    ? [`1 ${strings.gig_lowercase}`, strings.completed]
    : [`${gigs} ${strings.gigs}`, strings.completed_plural];

/** Singular or plural goes by what was worked. In the list of weeks the verb follows the rounded figure. */
export const hoursWorked = (
  hours: number,
  figure: string,
  hoursOfVerb = hours,
): [figure: string, verb: string] => [
  `${figure} ${hours === 1 ? strings.hour : strings.hours}`,
  hoursOfVerb === 1 ? strings.worked : strings.worked_plural,
];

export const arrivesBy = (week: string | null | undefined) =>
  week ? formatDate(paydayOf(isoDay(week)), null, { format: "MMMM D" }) : "";

/** The day of a pending payment comes from its memo, and stays as it is where it can't be read. */
export function writeDay(day: string | null | undefined, format = "MMMM D, YYYY") {
  if (!day) return "";
  // Phones can't read "Jan 9, 2024" by themselves, and `readDay` is too slow for the weeks of a year.
  const date = /^\d/.test(day) ? isoDay(day) : (readDay(day) ?? "");
  return Number.isNaN(at(date)) ? day : formatDate(date, null, { format });
}
