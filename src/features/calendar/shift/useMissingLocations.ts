import { allOf } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import type { AnyShift } from "#/state/business/shifts/days";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useLoad } from "#/ui/hooks/useLoad";

/** A shift shows once its location is known, and a new one may not be. */
export function useMissingLocations(shifts: readonly AnyShift[]) {
  const dispatch = useAppDispatch();
  const missing = useBusinessState(({ gigs, locationEntities }) => {
    const ids = [...shifts, ...gigs.shiftRecurrences].map(({ locationId }) => locationId);
    return [...new Set(ids)].filter((id) => !(id in locationEntities.locations)).join(" ");
  });
  useLoad(async () => {
    const ids = missing.split(" ").filter(Boolean).map(Number);
    const results = await Promise.all(
      ids.map((id) => dispatch(BusinessActions.getLocationDetails(id))),
    );
    return allOf(results);
  }, missing);
}
