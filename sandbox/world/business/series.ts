/*
 * Turns a standing series into single shifts, day by day from its first date up to a horizon or
 * the end of the series, whichever comes first. Days are counted in the location's time zone.
 */
import moment from "moment-timezone/builds/moment-timezone-with-data-1970-2030";
import type { ShiftRecurrence } from "#/domain/records/shift";
import { type Booking, bookShift } from "../shifts";
import type { World } from "../world";

/**
 * Books the shifts of a standing series some days ahead. The calendar of the app shows placeholders from
 * the day after.
 */
export function bookSeries(world: World, series: ShiftRecurrence, more: Partial<Booking>) {
  const zone = world.locations.find(({ id }) => id === series.locationId)?.timezone ?? "UTC";
  const first = moment.tz(series.shiftStartTime, zone);
  const firstEnd = moment.tz(series.shiftEndTime, zone);
  // Two days less than the lead: 14 gives a horizon at the end of the 12th day from today.
  const lead = (series.shiftCreationLeadDays ?? 0) - 2;
  const horizon = moment.tz(zone).add(lead, "days").endOf("day");
  const end = series.recurrenceEnd ? moment.min(horizon, moment(series.recurrenceEnd)) : horizon;

  // Each start is counted from the first one in local time, so the hour on the clock stays the
  // same when daylight saving changes.
  for (
    let day = 0, start = first;
    start.isBefore(end);
    day++, start = first.clone().add(day, "days")
  ) {
    // `recurrenceDays` is indexed by weekday, with Sunday as 0.
    if (!series.recurrenceDays[start.day()]) continue;
    for (let i = 0; i < series.shiftCount; i++) {
      bookShift(world, {
        ...more,
        locationId: series.locationId,
        role: series.role,
        startsAt: start.toISOString(),
        endsAt: firstEnd.clone().add(day, "days").toISOString(),
        shiftRecurrenceId: series.id,
        shiftCreationLeadDays: series.shiftCreationLeadDays,
      });
    }
  }
}
