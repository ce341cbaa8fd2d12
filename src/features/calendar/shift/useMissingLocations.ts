import { useRef } from "react";
import { type ApiResult, isAnswer } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import type { AnyShift } from "#/state/business/shifts/days";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useAsk } from "#/ui/hooks/useAsk";

/** A shift shows once its location is known. The list of all locations may lack a new one. */
export function useMissingLocations(shifts: readonly AnyShift[]) {
  const dispatch = useAppDispatch();
  const missing = useBusinessState(({ areLocationsListed, gigs, locationEntities }) => {
    if (!areLocationsListed) return "";
    const ids = [...shifts, ...gigs.shiftRecurrences].map(({ locationId }) => locationId);
    return [...new Set(ids)].filter((id) => !(id in locationEntities.locations)).join(" ");
  });
  // Each answer makes the list shorter, and the others are still on their way.
  const asked = useRef(new Map<number, Promise<ApiResult>>());

  async function find(id: number) {
    const answer = asked.current.get(id) ?? dispatch(BusinessActions.getLocationDetails(id));
    asked.current.set(id, answer);
    const result = await answer;
    if (!isAnswer(result)) asked.current.delete(id);
    return result;
  }

  const ids = missing.split(" ").filter(Boolean).map(Number);
  useAsk(
    ids.map((id) => () => find(id)),
    missing,
  );
}
