/*
 * Turns `KelvoButton` into a pale one with a coloured label: the porcelain ground replaces that of
 * the primary type, since `style` is applied after it.
 */
import { StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { KelvoButton } from "./KelvoButton";

type Props = { title: string; onPress: () => void };

export const ButtonWide = ({ title, onPress }: Props) => (
  <KelvoButton labelSize={12} onPress={onPress} style={styles.box} textStyle={styles.label}>
    {title}
  </KelvoButton>
);

const styles = StyleSheet.create({
  box: { minHeight: 39, backgroundColor: colors.porcelain },
  label: { fontFamily: "ProximaNova-Semibold", letterSpacing: 0.55, color: colors.basil },
});
