/*
 * Shows a pin beside the name of a place and, unless `short` is set, its address on the lines
 * below. Without a location the row and its pin still show, with an empty name. Empty parts are
 * filtered out before joining, so a missing name or address leaves no blank line.
 */
import { StyleSheet, Text, View } from "react-native";
import { writeAddress } from "#/domain/places/writeAddress";
import type { Location } from "#/domain/records/organization";
import { LocationPinIcon } from "#/ui/icons/places";

type Props = {
  location?: Pick<Location, "name" | "addressLines" | "city">;
  /** Only the name. */
  short?: boolean;
};

/** Where a shift takes place. */
export function GigAddressView({ location, short = false }: Props) {
  const { name = "", addressLines, city } = location ?? {};
  return (
    <View style={styles.row}>
      <View style={{ marginTop: 3 }}>
        <LocationPinIcon tintColor="rgb(137, 137, 137)" />
      </View>
      <Text style={styles.text}>
        {short ? name : [name, writeAddress({ addressLines, city })].filter(Boolean).join("\n")}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 6 },
  text: {
    flex: 1,
    fontFamily: "ProximaNova-Regular",
    fontSize: 14,
    color: "rgb(156, 156, 156)",
  },
});
