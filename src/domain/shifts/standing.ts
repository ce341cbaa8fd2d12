import type { FakeShift } from "../records/booking";
import type { Location } from "../records/organization";
import type { ShiftRecurrence } from "../records/shift";
import { type Day, dayIn, moveDay, weekdayOf } from "../time/calendar";
import { at } from "../time/instant";
import { inZone } from "../time/inZone";

type Recurrences = Record<number, ShiftRecurrence>;
type Locations = Record<number, Location>;

/** Each series whose clock is known, with the first day behind its real shifts. */
const findSeries = (recurrences: Recurrences, locations: Locations, now: Date) =>
  Object.values(recurrences).flatMap((recurrence) => {
    const location = locations[recurrence.locationId];
    if (!location?.timezone) return [];
    const lead = recurrence.shiftCreationLeadDays ?? 0;
    const firstDay = moveDay(dayIn(location.timezone, now), lead - 1);
    return [{ recurrence, location, firstDay }];
  });

/**
 * The servers make the real shifts of a standing series only some days ahead. Behind them placeholders
 * take their place, up to and including this day at each location.
 */
export const generateData = (
  recurrences: Recurrences,
  locations: Locations,
  lastDay: Day,
  now = new Date(),
): FakeShift[] =>
  findSeries(recurrences, locations, now).flatMap(({ recurrence, location, firstDay }) =>
    createRecurrenceShiftsInRange(recurrence, firstDay, lastDay, location),
  );

/** From the first to the last day, those that have a placeholder. */
export function getStandingDays(
  recurrences: Recurrences,
  locations: Locations,
  first: Day,
  last: Day,
  now = new Date(),
): Day[] {
  const series = findSeries(recurrences, locations, now);
  const days: Day[] = [];
  for (let day = first; day <= last; day = moveDay(day, 1)) {
    const isMarked = series.some(
      ({ recurrence, location, firstDay }) =>
        day >= firstDay && createRecurrenceShiftsForDay(recurrence, day, location).length > 0,
    );
    if (isMarked) days.push(day);
  }
  return days;
}

export function createRecurrenceShiftsInRange(
  recurrence: ShiftRecurrence,
  firstDay: Day,
  lastDay: Day,
  location: Location,
): FakeShift[] {
  const shifts: FakeShift[] = [];
  for (let day = firstDay; day <= lastDay; day = moveDay(day, 1)) {
    shifts.push(...createRecurrenceShiftsForDay(recurrence, day, location));
  }
  return shifts;
}

export function createRecurrenceShiftsForDay(
  recurrence: ShiftRecurrence,
  day: Day,
  location: Location,
): FakeShift[] {
  const { recurrenceStart, recurrenceEnd, recurrenceDays, shiftCount } = recurrence;
  // First, since reading the clock takes long, which is felt with hundreds of series.
  if (!recurrenceDays[weekdayOf(day)]) return [];

  const zone = location.timezone;
  const atClockOf = (time: string, on = day) =>
    inZone(`${on} ${inZone(time, zone).format("HH:mm")}`, zone);

  const start = atClockOf(recurrence.shiftStartTime);
  const isIn =
    at(start.toDate()) >= at(recurrenceStart) &&
    (!recurrenceEnd || at(start.toDate()) < at(recurrenceEnd));
  if (!isIn) return [];

  let end = atClockOf(recurrence.shiftEndTime);
  // Not a day added to it: when clocks go forward, that hour may be missing on the first of the two.
  if (!end.isAfter(start)) end = atClockOf(recurrence.shiftEndTime, moveDay(day, 1));

  const startsAt = start.toISOString();
  const { id, shiftGroupId, attire, onsiteContact } = recurrence;
  const contact = onsiteContact?.user;
  const shift = {
    role: recurrence.role,
    attireId: recurrence.attireId,
    attireName: attire?.name ?? null,
    attireDescription: attire?.description ?? null,
    onsiteContactId: recurrence.onsiteContactId,
    onsiteContactUserId: onsiteContact?.userId ?? null,
    onsiteContactFirstName: contact?.firstName ?? null,
    onsiteContactLastName: contact?.lastName ?? null,
    onsiteContactPhone: contact?.phone ?? null,
    onsiteContactEmail: contact?.email ?? null,
    onsiteContactPhotoUrl: contact?.photoUrl ?? null,
    onsiteContactTitle: contact?.organizationUsers?.[0]?.title ?? null,
    locationId: recurrence.locationId,
    location,
    locationTimezone: zone,
    startsAt,
    endsAt: end.toISOString(),
    shiftRecurrenceId: id,
    shiftCreationLeadDays: recurrence.shiftCreationLeadDays,
    shiftMemo: recurrence.shiftMemo,
    status: "OPEN",
    isFake: true,
  } as const;
  return Array.from({ length: shiftCount }, (_, index) => ({
    ...shift,
    id: `uniq-${id}-${shiftGroupId}-${index}-${startsAt}`,
  }));
}
