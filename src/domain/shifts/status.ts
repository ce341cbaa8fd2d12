import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { at, DAY } from "#/domain/time/instant";
import { strings } from "#/strings/tableB";
import { canClockIn, canClockOut, canConfirm } from "./actions";
import { isTomorrow } from "./days";
import { formatSpan } from "./duration";

/** How a cell shows where a gig stands: its colour, "Gig starts in" and "03:05". */

export function colorsFor(shift: Shift, now = new Date()): string {
  if (canClockOut(shift)) return colors.basil;
  if (at(now) >= at(shift.startsAt)) return colors.brandRed;
  if (canConfirm(shift, now)) return colors.brandOrange;
  return canClockIn(shift, now) ? colors.brandYellow : colors.basil;
}

export function getInfo(shift: Shift, now = new Date()): string {
  if (canClockOut(shift)) return strings.gig_has_started;
  return at(now) < at(shift.startsAt) ? strings.gig_starts_in : strings.late_by;
}

/**
 * How long until the gig starts, or since the Pro clocked in. A gig on the day after tomorrow is two
 * days away, even if it starts within 48 hours.
 */
export function getDaysOrHours(shift: Shift, now = new Date()): string {
  const reference = canClockOut(shift) ? shift.clockedInAt : shift.startsAt;
  const distance = Math.abs(at(reference) - at(now));
  const days = Math.floor(distance / DAY);
  if (days === 0) return formatSpan(distance);
  if (days === 1 && isTomorrow(shift, null, now)) return `1 ${strings.day}`;
  return `${days + 1} ${strings.days}`;
}
