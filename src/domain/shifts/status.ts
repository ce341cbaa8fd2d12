import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { daysBetween } from "#/domain/time/calendar";
import { at, DAY } from "#/domain/time/instant";
import { dayInZone } from "#/domain/time/inZone";
import { strings } from "#/strings/tableB";
import { canClockIn, canClockOut, canConfirm } from "./actions";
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
 * How long until the gig starts, or since the Pro clocked in. From one day on the calendar of the
 * place counts: on Monday morning a gig on Wednesday evening is two days away.
 */
export function getDaysOrHours(shift: Shift, now = new Date()): string {
  const reference = canClockOut(shift) ? shift.clockedInAt : shift.startsAt;
  const distance = Math.abs(at(reference) - at(now));
  if (distance < DAY) return formatSpan(distance);
  const zone = shift.locationTimezone;
  const days = Math.abs(daysBetween(dayInZone(now, zone), dayInZone(reference, zone)));
  return days > 1 ? `${days} ${strings.days}` : `1 ${strings.day}`;
}
