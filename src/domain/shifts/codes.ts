import { CLOCK_IN_LEAD_MINUTES } from "../constants/shifts";
import type { Shift } from "../records/shift";
import type { Day } from "../time/calendar";
import { at, MINUTE } from "../time/instant";
import { dayInZone } from "../time/inZone";
import { getStartDate } from "./days";

type Coded = Pick<
  Shift,
  | "startsAt"
  | "endsAt"
  | "locationTimezone"
  | "startEndCodeRequired"
  | "clockedInAt"
  | "clockedOutAt"
>;

/** Who begins at midnight needs the new code some minutes before. */
export const getCodeTime = (now: Date) => at(now) + CLOCK_IN_LEAD_MINUTES * MINUTE;

/**
 * The day whose codes the Pro of a shift needs now, if any. It is the one on which the shift begins where
 * it takes place: after midnight a night shift still ends with yesterday's code.
 */
export function getCodeDay(shift: Coded, now = new Date()): Day | null {
  if (!shift.startEndCodeRequired) return null;
  const day = getStartDate(shift);
  const today = dayInZone(getCodeTime(now), shift.locationTimezone);
  const isUnderWay = !shift.clockedOutAt && (shift.clockedInAt || at(now) < at(shift.endsAt));
  return day === today || (day < today && isUnderWay) ? day : null;
}
