import { useMemo } from "react";
import { useStore } from "react-redux";
import { NEW_YORK_COORDINATES } from "#/domain/constants/profile";
import type { Point } from "#/platform/location/point";
import { useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import type { WorkerAppState } from "#/state/worker/reducer";
import { strings } from "#/strings/tableA";

export type DistanceFrom = "city" | "home" | "current";

type Origin = { label: string; point: Point | null };

/** From where the worker can set out. A point is null while it isn't known. */
export function useOrigins(): Record<DistanceFrom, Origin> {
  const geo = useWorkerState((state) => ownUser(state)?.geo);
  const here = useHere();
  const address = useWorkerState(({ me }) => me.formattedUserAddress);
  const lat = useWorkerState(({ me }) => me.addressLatitude);
  const lng = useWorkerState(({ me }) => me.addressLongitude);
  const [cityLng, cityLat] = geo?.point?.coordinates ?? NEW_YORK_COORDINATES;
  return {
    city: {
      label: (geo?.point && geo.cityState) || "New York, NY",
      point: { lat: cityLat, lng: cityLng },
    },
    home: { label: address, point: lat && lng ? { lat, lng } : null },
    current: { label: strings.current_location, point: here },
  };
}

/**
 * The worker's position, taken once: when the screen opens, or else when it is first known, and when the
 * worker chooses to set out from it. With each step of theirs the way would be looked up anew.
 */
function useHere(): Point | null {
  const { getState } = useStore<WorkerAppState>();
  const from = useWorkerState(({ places }) => places.distanceFrom);
  const isKnown = useWorkerState(({ places }) => places.coordinates.current !== undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above.
  return useMemo(() => getState().places.coordinates.current ?? null, [from, isKnown]);
}

/** The one that the worker has chosen. */
export function useOrigin(): Origin & { from: DistanceFrom } {
  const from = useWorkerState(({ places }) => places.distanceFrom);
  return { from, ...useOrigins()[from] };
}
