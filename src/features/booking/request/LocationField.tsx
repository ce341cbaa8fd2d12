/*
 * Shows the chosen location with its time zone and opens a searchable list to choose another, or
 * goes to adding one when there is none. The parent owns the locations, the choice and the load;
 * only whether the list is open is kept here. Text from tellApart goes under the field and behind
 * the names in the list, so that namesakes can be distinguished.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { tellApart } from "#/domain/places/tellApart";
import type { Location } from "#/domain/records/organization";
import { timezoneName } from "#/domain/time/format";
import { TryAgain } from "#/ui/display/TryAgain";
import type { useLoad } from "#/ui/hooks/useLoad";
import { AddIcon } from "#/ui/icons/actions";
import { ChooseWidget } from "#/ui/inputs/choose/ChooseWidget";
import { SelectionCell } from "#/ui/inputs/SelectionCell";
import { BodyText2 } from "#/ui/typography/Typography";

type Props = {
  locations: readonly Location[];
  load: ReturnType<typeof useLoad>;
  location: Location | undefined;
  onChange: (location: Location) => void;
  onAdd: () => void;
  /** Before the list opens. */
  onPress: () => void;
};

/** Where the shift takes place. Two locations can have the same name. */
export function LocationField({ locations, load, location, onChange, onAdd, onPress }: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  /** The list has come, and there is none on it. */
  const isEmpty = locations.length === 0 && !load.isLoading;
  // It closes then, and must not open by itself once there is one.
  if (isChoosing && isEmpty) setIsChoosing(false);

  // A failed load replaces the whole field only while there is nothing to choose from; with
  // locations at hand the error is not shown. The return stands after the hook, which has to run
  // on each render.
  if (locations.length === 0 && load.error) return <TryAgain {...load} />;
  const address = location && tellApart(location, locations);
  return (
    <View>
      <View style={styles.row}>
        <SelectionCell
          title={`LOCATION ${location ? timezoneName(location.timezone) : ""}`}
          text={location?.name}
          placeholder="Choose a location"
          onPress={() => {
            onPress();
            // While the list is still loading, isEmpty is false and the list opens with no
            // entries. If the load then brings none, the check during rendering closes it again.
            if (isEmpty) onAdd();
            else setIsChoosing(true);
          }}
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Add a location"
          hitSlop={10}
          onPress={onAdd}
          style={styles.add}
        >
          <AddIcon />
        </Pressable>
      </View>
      {address ? <BodyText2 style={styles.address}>{address}</BodyText2> : null}
      <ChooseWidget
        visible={isChoosing}
        title="SELECT A LOCATION"
        values={locations.map((one) => ({
          id: one.id,
          name: [one.name, tellApart(one, locations)].filter(Boolean).join(", "),
        }))}
        value={location}
        orderByName
        showSearchBar
        onRequestClose={(picked) => {
          setIsChoosing(false);
          // The list was given only ids and names, so the full location is looked up by id.
          // Closing without a pick leaves the id undefined, which matches nothing.
          const chosen = locations.find(({ id }) => id === picked?.id);
          // Picking the current location again is no change, so the parent is not called.
          if (chosen && chosen.id !== location?.id) onChange(chosen);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", gap: 12 },
  add: { marginBottom: 11 },
  address: { marginTop: 8 },
});
