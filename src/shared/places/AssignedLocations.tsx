/*
 * Draws a titled section with one line per location, sorted by name. The button reads "ADD" while
 * the list is empty and "EDIT" otherwise, but calls the same handler. The sort works on a copy,
 * since it would otherwise reorder the caller's array in place.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { tellApart } from "#/domain/places/tellApart";
import type { Location } from "#/domain/records/organization";
import { useBusinessState } from "#/state/hooks";
import { EditComponent } from "#/ui/buttons/EditComponent";
import { BodyText1, Caption } from "#/ui/typography/Typography";

type Props = {
  title: string;
  locations: readonly Location[];
  onAdd: () => void;
};

/** The locations that somebody looks after, and the way to others. */
export function AssignedLocations({ title, locations, onAdd }: Props) {
  // Each name is compared with all locations of the business, not just the assigned ones. What
  // tellApart gives follows the name after a comma; when it gives nothing, the filter drops it and
  // no comma is left.
  const all = useBusinessState(({ locationEntities }) => locationEntities.locations);
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Caption color={colors.steel}>{title}</Caption>
        <EditComponent text={locations.length > 0 ? "EDIT" : "ADD"} name={title} onPress={onAdd} />
      </View>
      {[...locations]
        .sort((one, other) => one.name.localeCompare(other.name))
        .map((location) => (
          <BodyText1 key={location.id} dark style={styles.location}>
            {[location.name, tellApart(location, Object.values(all))].filter(Boolean).join(", ")}
          </BodyText1>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { padding: 20 },
  head: { flexDirection: "row", justifyContent: "space-between", paddingVertical: 8 },
  location: {
    minHeight: 35,
    paddingVertical: 6,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
});
