/*
 * Edits the distance filter as a draft, which leaves the modal only through `save`, on done or on
 * clear. The user's edits are merged into `choice`, while the phone's position waits apart in
 * `here` and joins them on saving. `save` hands `onSave` a function that replaces only `distance`
 * in the latest filter. Offers and positions share all this, but differ in their default origin
 * and in what becomes of a filter without a limit.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import type { DistanceFilter } from "#/domain/records/filters";
import { getPosition } from "#/platform/location/getPosition";
import type { Point } from "#/platform/location/point";
import { CityStateAutocomplete } from "#/shared/places/address/CityStateAutocomplete";
import { useOrigins } from "#/shared/places/commute/useOrigin";
import { strings } from "#/strings/tableA";
import { RangeSelectItem } from "#/ui/lists/RangeSelectItem";
import { KelvoModal } from "#/ui/modals/KelvoModal";
import { Caption } from "#/ui/typography/Typography";
import { FilterFrame } from "./FilterFrame";
import { OriginOption } from "./OriginOption";
import type { FilterModalProps } from "./useFilter";

/**
 * In miles. The upper end of the slider stands for any distance.
 */
const NO_LIMIT = 50;

/**
 * 12 gives "12 mi", and 50 gives "50+ mi".
 */
const write = (miles: number) => (miles >= NO_LIMIT ? `${NO_LIMIT}+ mi` : `${miles} mi`);

/**
 * The text is left out because `save` derives it from the number, so the two can't drift apart.
 */
type Choice = Omit<DistanceFilter, "maxDistanceString">;

/** How far a gig or a job may be, and from where that counts. */
export function DistanceModal({ type, filter, onSave, onRequestClose }: FilterModalProps) {
  const { home, city } = useOrigins();
  // These serve twice: for a filter without a distance yet, and for clearing.
  const defaults: Choice = {
    maxDistance: NO_LIMIT,
    distanceFrom: type === "offers" ? "home" : "city",
  };
  // Read only on the first render. Offers saved without a limit have no `distance`, so they open
  // again at 50 miles from home.
  const [choice, setChoice] = useState<Choice>(filter.distance ?? defaults);
  // While it is null, the current location can't be chosen.
  const [here, setHere] = useState<Point | null>(null);
  // Picking a city changes the draft at once, so closing that modal either way keeps it.
  const [isEditingCity, setIsEditingCity] = useState(false);
  const { distanceFrom, maxDistance, cityState } = choice;

  const findPosition = () => getPosition().then(setHere);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the modal opens.
  useEffect(() => {
    // This can't wait for a press on the current location, because that option is disabled until a
    // position is known.
    findPosition();
  }, []);

  // Merges into the latest state, so that two changes in a row don't undo each other.
  const change = (some: Partial<Choice>) => setChoice((last) => ({ ...last, ...some }));

  // Takes the choice as an argument, since clearing saves values that were never put into the
  // state.
  function save(chosen: Choice) {
    const { maxDistance, distanceFrom } = chosen;
    KelvoAnalytics.track("selectDistanceMode", {
      view: "DistanceModal",
      maxDistance,
      distanceFrom,
    });
    // The openings are sorted by their distance, so their origin counts also without a limit.
    const restricts = type === "positions" || maxDistance < NO_LIMIT;
    // With 25 miles and `here` at 40, -74, this holds "25 mi", latitude 40 and longitude -74. The
    // position is written whichever origin is chosen.
    const distance: DistanceFilter = {
      ...chosen,
      maxDistanceString: write(maxDistance),
      // A failed reading leaves the last position.
      ...(here && { latitude: here.lat, longitude: here.lng }),
    };
    // At 50 miles an offers filter loses its `distance`, while a positions filter keeps it as "50+
    // mi". At 49 both keep it.
    onSave((latest) => ({ ...latest, distance: restricts ? distance : undefined }));
  }

  return (
    <>
      <FilterFrame
        title={strings.distance}
        onRequestClose={onRequestClose}
        onDone={() => save(choice)}
        onClear={() => {
          // Clearing is tracked twice: here, and then in `save` with the default values.
          KelvoAnalytics.track("clearDistanceFilter");
          // The defaults come last and so win over the draft's distance and origin. A city picked
          // earlier stays in the choice, as `defaults` has none.
          save({ ...choice, ...defaults });
        }}
      >
        <View style={styles.part}>
          <Caption>{strings.from}</Caption>
          {type === "positions" ? (
            <OriginOption
              title={strings.city_no_caps}
              text={cityState || city.label}
              isChosen={distanceFrom === "city"}
              onPress={() => change({ distanceFrom: "city" })}
              onEdit={() => setIsEditingCity(true)}
            />
          ) : null}
          {home.label ? (
            <OriginOption
              title={strings.home_address}
              text={home.label}
              isChosen={distanceFrom === "home"}
              onPress={() => change({ distanceFrom: "home" })}
            />
          ) : null}
          <OriginOption
            title={strings.current_location}
            text={here ? undefined : strings.turn_on_location_distance_filter}
            isDisabled={here === null}
            isChosen={distanceFrom === "current"}
            onPress={() => {
              change({ distanceFrom: "current" });
              // Asks again, as the phone may have moved since the modal opened. Until the answer
              // comes, saving uses the position already in `here`.
              findPosition();
            }}
          />
        </View>
        <View style={styles.part}>
          <Caption>{strings.max_distance}</Caption>
          <RangeSelectItem
            name={strings.max_distance}
            type="mile"
            min={1}
            max={NO_LIMIT}
            step={1}
            lowestString="0"
            initValue={maxDistance}
            onValueChange={(miles) => change({ maxDistance: miles })}
          />
        </View>
      </FilterFrame>
      <KelvoModal
        visible={isEditingCity}
        headerTitle={strings.edit_city.toUpperCase()}
        headerTheme="primary"
        actionButtonTitle={strings.save}
        shouldGreyBackground
        shouldPersistTaps
        onSubmit={() => setIsEditingCity(false)}
        onRequestClose={() => setIsEditingCity(false)}
      >
        <CityStateAutocomplete
          text={cityState}
          onChange={(city) => {
            // The chosen one stays until another is picked.
            if (!city) return;
            const { lat, lng } = city.geometry.location;
            // The name and both coordinates change together, so that the city shown is the one
            // that counts.
            change({
              cityState: city.description,
              customCityLatitude: lat,
              customCityLongitude: lng,
            });
          }}
        />
      </KelvoModal>
    </>
  );
}

const styles = StyleSheet.create({ part: { gap: 10, marginTop: 14 } });
