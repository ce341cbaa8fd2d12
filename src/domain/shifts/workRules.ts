/*
 * Puts an employee's breaks and overtime into words, in English or Spanish. Singular or plural is
 * picked by comparing a count with exactly 1, after a missing count has been read as 1. The
 * language is asked for on each call, because Spanish needs another word order and not just other
 * words.
 */
import { OVERTIME_TYPE } from "#/domain/constants/shifts";
import type { ShiftBreak, W2RateRow } from "#/domain/records/shift";
import { strings } from "#/strings/tableB";

/** The breaks and the overtime of employees. */

const numbers = "zero one two three four five six seven eight nine ten eleven twelve".split(" ");

const capitalise = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** "One unpaid 10 mins rest break". */
export function getBreakTextFromBreak({ paid, breakType, ...row }: ShiftBreak): string {
  const occurs = row.occurs ?? 1;
  const kinds =
    breakType === "meal"
      ? [strings.meal_break, strings.meal_breaks]
      : [strings.rest_break, strings.rest_breaks];
  const kind = occurs === 1 ? kinds[0] : kinds[1];
  const pay = paid ? strings.paid : strings.unpaid;
  const length = `${row.duration ?? 10} ${strings.mins}`;
  // Past twelve there is no word, and the empty text makes the English sentence fall back to
  // digits: 13 gives "13 unpaid 10 mins rest breaks".
  const word = numbers[occurs] ?? "";
  if (strings.getLanguage() === "es") {
    const count = capitalise(strings.ofCode(word) ?? String(occurs));
    return `${count} ${kind} ${strings.of} ${length} ${pay}`;
  }
  return `${capitalise(word || String(occurs))} ${pay} ${length} ${kind}`;
}

/** Where none are named it is one. A decimal may come as text. */
export const hoursOfRow = ({ hours }: Pick<W2RateRow, "hours">) => Number(hours ?? 1);

/** "HRS OVERTIME", behind the number of hours. The plain hours have none. */
export function getOvertimeStringSuffix({
  name,
  ...row
}: Pick<W2RateRow, "name" | "hours">): string {
  // Has to be a number before the comparison: the text "1.00" becomes 1 and takes the singular.
  const hours = hoursOfRow(row);
  const unit = hours === 1 ? strings.hour_short : strings.hours_short;
  if (name === OVERTIME_TYPE.OVERTIME_RATE) return `${unit} ${strings.overtime}`;
  if (name !== OVERTIME_TYPE.DOUBLETIME_RATE) return "";
  if (strings.getLanguage() !== "es") return `${unit} ${strings.doubletime}`;
  return hours === 1 ? strings.doublehour : strings.doublehours;
}

/**
 * One row above the plain rate is enough. A multiplier of exactly 1 doesn't count, and no rows
 * give false.
 */
export const shouldDisplayOvertimeString = (
  rates: readonly Pick<W2RateRow, "appliedMultiplier">[],
) => rates.some(({ appliedMultiplier }) => appliedMultiplier > 1);
