/*
 * Centers an error text over a button that calls `reload`.
 */
import { StyleSheet, View } from "react-native";
import { strings } from "#/strings/tableB";
import { KelvoButton } from "../buttons/KelvoButton";
import { BodyText1 } from "../typography/Typography";

/**
 * The general text stands in only when `error` is undefined; an empty string would show as an
 * empty line.
 */
type Props = { error?: string; reload: () => void };

/** In place of something that could not be loaded. */
export const TryAgain = ({ error = strings.something_went_wrong, reload }: Props) => (
  <View style={styles.center}>
    <BodyText1 style={{ textAlign: "center" }}>{error}</BodyText1>
    <KelvoButton type="bordered" labelSize={14} onPress={reload} style={{ paddingHorizontal: 24 }}>
      {strings.try_again}
    </KelvoButton>
  </View>
);

/**
 * `flex: 1` takes the room of what failed to load, so the message stands in its middle.
 */
const styles = StyleSheet.create({
  center: { flex: 1, alignItems: "center", justifyContent: "center", gap: 20, padding: 20 },
});
