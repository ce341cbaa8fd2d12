/*
 * Picks the shifts of a day that are still on, sorted by start, from the ids per day and the
 * shifts by id. An id without a shift is dropped, and a day without ids gives an empty list.
 */
import { useMemo } from "react";
import type { Day } from "#/domain/time/calendar";
import { at } from "#/domain/time/instant";
import type { BusinessAppState } from "#/state/business/reducer";
import type { AnyShift, Days } from "#/state/business/shifts/days";
import { useBusinessState } from "#/state/hooks";

/** Whether a shift takes place, or may still do so. */
export const isOn = ({ status }: AnyShift) => status !== "CANCELED" && status !== "NOT FILLED";

/** In the order in which they start. */
export const shiftsOn = ({ byId, byStartDate }: Days, day: Day): AnyShift[] =>
  (byStartDate[day] ?? [])
    .flatMap((id) => byId[id] ?? [])
    .filter(isOn)
    .sort((one, other) => at(one.startsAt) - at(other.startsAt));

const idsOn = ({ gigs }: BusinessAppState, day: Day) => gigs.byStartDate[day];

export function useShiftsOn(day: Day): AnyShift[] {
  const ids = useBusinessState((state) => idsOn(state, day));
  const byId = useBusinessState(({ gigs }) => gigs.byId);
  // Ids of other days don't cause a new list, but a new byId does.
  return useMemo(
    () => shiftsOn({ byId, byStartDate: { [day]: ids ?? [] } }, day),
    [byId, ids, day],
  );
}
