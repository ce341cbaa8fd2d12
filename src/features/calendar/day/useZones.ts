import { useMemo } from "react";
import { useBusinessState } from "#/state/hooks";

/**
 * The zones of the business's locations, and the phone's own. A day begins and ends in each of them at
 * another time.
 */
export function useZones(): readonly (string | null)[] {
  const zones = useBusinessState(({ locationEntities, me }) =>
    [
      ...new Set(
        Object.values(locationEntities.locations)
          .filter(({ organizationId }) => organizationId === me.organizationId)
          .map(({ timezone }) => timezone)
          .filter(Boolean),
      ),
    ]
      .sort()
      .join(" "),
  );
  return useMemo(() => [null, ...zones.split(" ").filter(Boolean)], [zones]);
}
