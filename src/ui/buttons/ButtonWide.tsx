import { StyleSheet } from "react-native";
import { Palette } from "../typography/Palette";
import { KelvoButton } from "./KelvoButton";

type Props = { title: string; onPress: () => void };

export const ButtonWide = ({ title, onPress }: Props) => (
  <KelvoButton labelSize={12} onPress={onPress} style={styles.box} textStyle={styles.label}>
    {title}
  </KelvoButton>
);

const styles = StyleSheet.create({
  box: { minHeight: 39, backgroundColor: Palette.Porcelain },
  label: { fontFamily: "ProximaNova-Semibold", letterSpacing: 0.55, color: Palette.Basil },
});
