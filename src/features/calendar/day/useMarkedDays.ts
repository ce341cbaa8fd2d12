import { useMemo } from "react";
import { getStandingDays } from "#/domain/shifts/standing";
import type { Day } from "#/domain/time/calendar";
import { useBusinessState } from "#/state/hooks";

/** The days of a month with a dot: the servers count the real shifts, and a standing series has more ahead. */
export function useMarkedDays(first: Day, last: Day, today: Day): Readonly<Record<Day, unknown>> {
  const counted = useBusinessState(({ gigs }) => gigs.gigCountByDay);
  const recurrences = useBusinessState(({ gigs }) => gigs.shiftRecurrences);
  const locations = useBusinessState(({ locationEntities }) => locationEntities.locations);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `today` moves the first day of a series.
  return useMemo(() => {
    const standing = getStandingDays(recurrences, locations, first, last);
    return { ...counted, ...Object.fromEntries(standing.map((day) => [day, true])) };
  }, [counted, recurrences, locations, first, last, today]);
}
