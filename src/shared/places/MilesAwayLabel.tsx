/*
 * Writes the distance between a location and the given coordinates as a line of gig metadata.
 */
import { milesTo, type Workplace } from "#/domain/places/milesTo";
import { strings } from "#/strings/tableA";
import { GigMetadata } from "#/ui/display/GigMetadata";

type Props = {
  location?: Partial<Workplace> | null;
  /** From where it is measured. */
  addressLatitude?: number;
  addressLongitude?: number;
};

/** "3.2 miles away". */
export function MilesAwayLabel({ location, addressLatitude = 0, addressLongitude = 0 }: Props) {
  const miles = milesTo(location, { lat: addressLatitude, lng: addressLongitude });
  // Only null hides the label. A distance of "0.0" is still written, unlike in DistanceLabel.
  if (miles === null) return null;
  return (
    <GigMetadata semiboldTextCopy={`${miles} ${strings.miles}`} regularTextCopy={strings.away} />
  );
}
