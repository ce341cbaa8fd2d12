/*
 * Filters the active locations into a new array, so sorting leaves the store alone, and keeps that
 * array until the record changes.
 */
import { useMemo } from "react";
import { useBusinessState } from "#/state/hooks";

/** The locations that are in use, by name. */
export function useActiveLocations() {
  const locations = useBusinessState(({ locationEntities }) => locationEntities.locations);
  return useMemo(
    () =>
      Object.values(locations)
        .filter(({ active }) => active)
        .sort((one, other) => one.name.localeCompare(other.name)),
    [locations],
  );
}
