/*
 * Narrows `KelvoButton` down to a low variant with a minimum height of 27 in place of 44, and a
 * semibold label of size 12.
 */
import { StyleSheet } from "react-native";
import { KelvoButton } from "./KelvoButton";

type Props = { title: string; onPress?: () => void };

export const ButtonShort = ({ title, onPress }: Props) => (
  <KelvoButton labelSize={12} onPress={onPress} style={styles.box} textStyle={styles.label}>
    {title}
  </KelvoButton>
);

const styles = StyleSheet.create({
  box: { minHeight: 27, borderRadius: 4 },
  label: { fontFamily: "ProximaNova-Semibold" },
});
