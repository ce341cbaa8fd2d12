import { NEW_YORK_COORDINATES } from "#/domain/constants/profile";
import type { Point } from "#/platform/location/point";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";

export type DistanceFrom = "city" | "home" | "current";

type Origin = { label: string; point: Point | null };

/** From where the worker can set out. A point is null while it isn't known. */
export function useOrigins(): Record<DistanceFrom, Origin> {
  const geo = useWorkerState(({ entities, me }) => entities.user?.[me.id ?? 0]?.geo);
  const current = useWorkerState(({ places }) => places.coordinates.current);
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
    current: { label: strings.current_location, point: current ?? null },
  };
}

/** The one that the worker has chosen. */
export function useOrigin(): Origin & { from: DistanceFrom } {
  const from = useWorkerState(({ places }) => places.distanceFrom);
  return { from, ...useOrigins()[from] };
}
