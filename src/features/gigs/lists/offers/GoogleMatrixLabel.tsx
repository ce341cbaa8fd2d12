/*
 * Chooses the coordinates that MilesAwayLabel gets beside the location: the phone's current ones
 * when distanceFrom is "current", otherwise the home address in the worker's record.
 */
import type { DistanceFilter } from "#/domain/records/filters";
import type { Location } from "#/domain/records/organization";
import { LocationPermission } from "#/platform/location/LocationPermission";
import { MilesAwayLabel } from "#/shared/places/MilesAwayLabel";
import { useWorkerState } from "#/state/hooks";

type Props = { location?: Location; distanceFrom?: DistanceFilter["distanceFrom"] };

/** How far an offer is from the worker's home, or from where the worker is now. */
export function GoogleMatrixLabel({ location, distanceFrom }: Props) {
  const isFromHere = distanceFrom === "current";
  const home = useWorkerState(({ me }) => me);
  // For the home case this stays undefined, so new coordinates of the phone don't matter to the
  // row. Without the permission it is undefined too, and the label then gets no coordinates rather
  // than those of the home.
  const here = useWorkerState(({ places, util }) =>
    isFromHere && LocationPermission.isGranted(util.locPermission)
      ? places.coordinates.current
      : undefined,
  );
  return (
    <MilesAwayLabel
      location={location}
      addressLatitude={isFromHere ? here?.lat : home.addressLatitude}
      addressLongitude={isFromHere ? here?.lng : home.addressLongitude}
    />
  );
}
