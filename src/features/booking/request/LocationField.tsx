import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import type { Location } from "#/domain/records/organization";
import { timezoneName } from "#/domain/time/format";
import { AddIcon } from "#/ui/icons/actions";
import { ChooseWidget } from "#/ui/inputs/choose/ChooseWidget";
import { SelectionCell } from "#/ui/inputs/SelectionCell";

type Props = {
  locations: readonly Location[];
  location: Location | undefined;
  onChange: (location: Location) => void;
  onAdd: () => void;
  /** Before the list opens. */
  onPress: () => void;
};

/** Where the shift takes place. Two locations can have the same name. */
export function LocationField({ locations, location, onChange, onAdd, onPress }: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  return (
    <View style={styles.row}>
      <SelectionCell
        title={`LOCATION ${location ? timezoneName(location.timezone) : ""}`}
        text={location?.name}
        placeholder="Choose a location"
        onPress={() => {
          onPress();
          setIsChoosing(true);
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
      <ChooseWidget
        visible={isChoosing}
        title="SELECT A LOCATION"
        values={locations}
        value={location}
        orderByName
        showSearchBar
        onRequestClose={(chosen) => {
          setIsChoosing(false);
          if (chosen && chosen.id !== location?.id) onChange(chosen);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", gap: 12 },
  add: { marginBottom: 11 },
});
