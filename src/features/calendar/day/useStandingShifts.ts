import { useEffect } from "react";
import { generateData } from "#/domain/shifts/standing";
import type { Day } from "#/domain/time/calendar";
import { dayIn } from "#/domain/time/calendar";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useByClock } from "#/ui/hooks/useNow";

/** Shows the standing series up to this day, where they have no real shifts yet. */
export function useStandingShifts(lastDay: Day, zones: readonly (string | null)[]) {
  const dispatch = useAppDispatch();
  const recurrences = useBusinessState(({ gigs }) => gigs.shiftRecurrences);
  const locations = useBusinessState(({ locationEntities }) => locationEntities.locations);
  // Real shifts take the place of the next day when it changes at the location.
  const today = useByClock((now) => zones.map((zone) => dayIn(zone, now)).join());

  // biome-ignore lint/correctness/useExhaustiveDependencies: `today` moves the first day.
  useEffect(() => {
    dispatch(BusinessActions.setFakeShifts(generateData(recurrences, locations, lastDay)));
  }, [recurrences, locations, lastDay, today]);
}
