import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { KelvoModal } from "#/ui/modals/KelvoModal";

/** What the worker is told or asked about a gig. Everything else goes out of focus. */
export const GigModal = ({ children, ...modal }: ComponentProps<typeof KelvoModal>) => (
  <KelvoModal blurs {...modal}>
    <View style={styles.content}>{children}</View>
  </KelvoModal>
);

/** For two of them side by side, in a `ButtonRow`. */
export const RowButton = ({ style, ...button }: ComponentProps<typeof KelvoButton>) => (
  <KelvoButton {...button} labelSize={12} style={[styles.button, style]} />
);

export const ButtonRow = ({ children }: ComponentProps<typeof View>) => (
  <View style={styles.row}>{children}</View>
);

const styles = StyleSheet.create({
  content: { gap: 17, padding: 17 },
  row: { flexDirection: "row", gap: 10, padding: 17 },
  button: { flex: 1, minHeight: 40, borderRadius: 4 },
});
