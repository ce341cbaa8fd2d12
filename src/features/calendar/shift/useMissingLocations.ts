import { useRef } from "react";
import { allOf, isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import type { AnyShift } from "#/state/business/shifts/days";
import { notFetching } from "#/state/fetching";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useFreshList } from "#/ui/hooks/useFreshList";

/** A shift shows once its location is known. The list of all locations may lack a new one. */
export function useMissingLocations(shifts: readonly AnyShift[]) {
  const dispatch = useAppDispatch();
  const missing = useBusinessState(({ areLocationsListed, gigs, locationEntities }) => {
    if (!areLocationsListed) return "";
    const ids = [...shifts, ...gigs.shiftRecurrences].map(({ locationId }) => locationId);
    return [...new Set(ids)].filter((id) => !(id in locationEntities.locations)).join(" ");
  });
  // Each answer makes the list shorter, and the others are still on their way.
  const asked = useRef(new Set<number>());

  async function find(id: number) {
    asked.current.add(id);
    const result = await dispatch(BusinessActions.getLocationDetails(id));
    if (!isSuccess(result)) asked.current.delete(id);
    return result;
  }

  useFreshList(
    async () => {
      const ids = missing.split(" ").filter(Boolean).map(Number);
      return allOf(await Promise.all(ids.filter((id) => !asked.current.has(id)).map(find)));
    },
    notFetching,
    undefined,
    missing,
  );
}
