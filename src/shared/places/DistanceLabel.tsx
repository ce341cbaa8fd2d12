/*
 * Shows the miles between a workplace and the worker's current coordinates in the store, and draws
 * nothing when there is no useful distance.
 */
import { StyleSheet, View } from "react-native";
import { milesTo, type Workplace } from "#/domain/places/milesTo";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { LocationGPSIcon } from "#/ui/icons/places";
import { BodyText2 } from "#/ui/typography/Typography";

/** How far the worker is from a workplace right now. */
export function DistanceLabel({ location }: { location?: Partial<Workplace> | null }) {
  const miles = useWorkerState(({ places }) => milesTo(location, places.coordinates.current));
  // The distance is a text with one decimal, so zero has to be compared as "0.0"; a test for
  // falsiness would let it through.
  if (miles === null || miles === "0.0") return null;
  return (
    <View style={styles.row}>
      <LocationGPSIcon />
      <BodyText2 numberOfLines={1} style={styles.text}>{`${miles} ${strings.miles}`}</BodyText2>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 5 },
  text: { lineHeight: 20, letterSpacing: 0.5 },
});
