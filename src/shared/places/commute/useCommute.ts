import { useEffect, useState } from "react";
import { decodePolyline } from "#/domain/places/route";
import type { Location } from "#/domain/records/organization";
import {
  getWorkDistanceFilterGeocodingKey,
  getWorkGeocodingKey,
} from "#/platform/location/geocodingKeys";
import { getDirections, getTravelTime } from "#/platform/location/googleMaps";
import type { Point } from "#/platform/location/point";
import { useOrigin } from "./useOrigin";

const HOUR_IN_SECONDS = 3600;

/** How long each way to travel takes, where that is known. */
type TravelTimes = { driving?: string; public?: string; walk?: string };

export type Commute = {
  place: Point | null;
  /** Where the worker sets out from. */
  origin: ReturnType<typeof useOrigin>;
  times: TravelTimes;
  /** The way by car. */
  route: Point[];
};

type Known = { way: string } & Pick<Commute, "times" | "route">;

const unknown = { times: {}, route: [] };

export const pointOf = (location: Location | null | undefined): Point | null =>
  location?.locationLatitude && location.locationLongitude
    ? { lat: location.locationLatitude, lng: location.locationLongitude }
    : null;

/**
 * The worker's way to a place. Each time shows as soon as it is known. Another place or another origin
 * starts without the last one's times.
 */
export function useCommute(
  location: Location | null | undefined,
  /** All three answers are there. */
  onKnown?: (commute: Pick<Commute, "origin" | "times">) => void,
): Commute {
  const origin = useOrigin();
  const place = pointOf(location);
  const way = [origin.point, place].map((point) => point && `${point.lat},${point.lng}`).join(" ");
  const [known, setKnown] = useState<Known>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each way.
  useEffect(() => {
    if (!origin.point || !place) return;
    let isCurrent = true;
    const key = getWorkDistanceFilterGeocodingKey();
    let latest: Known = { way, ...unknown };
    function learn(times: TravelTimes, route = latest.route) {
      latest = { way, times: { ...latest.times, ...times }, route };
      if (isCurrent) setKnown(latest);
    }
    Promise.all([
      getDirections(origin.point, place, getWorkGeocodingKey()).then((car) =>
        learn({ driving: car?.duration }, decodePolyline(car?.polyline ?? "")),
      ),
      getTravelTime(origin.point, place, "transit", key).then((transit) =>
        learn({ public: transit?.text }),
      ),
      getTravelTime(origin.point, place, "walking", key).then((walk) =>
        // Nobody walks to work for an hour.
        learn({ walk: walk && walk.value < HOUR_IN_SECONDS ? walk.text : undefined }),
      ),
    ]).then(() => {
      if (isCurrent) onKnown?.({ origin, times: latest.times });
    });
    return () => {
      isCurrent = false;
    };
  }, [way]);

  return { place, origin, ...(known?.way === way ? known : unknown) };
}
